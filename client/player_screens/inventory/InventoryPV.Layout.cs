/*
 * Builds the inventory screen's element tree and stores the parts that the rest of the class needs
 * in the view's fields. Layout calls TopBar, Showcase, List and Empty, and each writes its
 * controls into the same InventoryPV through out arguments or direct assignments. Those fields are
 * declared non-null but hold null until then, so Layout must finish before a tab is set, a list is
 * filled or a piece is shown. Clicks are wired here to the view's handlers.
 */
using Trailvex.Client.Screens;
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

[Template("ui/Inventory")]
public partial class InventoryPV : ILayout<InventoryPV>
{
    private const float ShowcaseHeight = 396;
    /// <summary>
    /// Counted twice: it makes the showcase 396 + 26 = 422 high, and it lifts the side details by
    /// the same strip.
    /// </summary>
    private const float ShelfHeight = 26;
    private const int Columns = 3;

    public static Element Layout(InventoryPV v)
    {
        (v.gearDetailsPanel, v.recipeDetailsPanel) = (new(PlayerPanels.GearDetails), new(PlayerPanels.CraftingRecipeDetails));
        // The order must match the segments passed to Parts.Tabs below, since a click on segment 1
        // is turned into a name by tabNames[1], "items".
        v.tabNames = [v.gearTabName, "items"];
        // Made ahead of the tree because the navigation bar setup at the end needs its scene
        // object as the default bar.
        var tabs = Ui.Make<MainTabs>();
        v.mainTabs = tabs.Object;
        return Ui.Layer(
            Ui.Shape(Look.NightBar).Fill(),
            Ui.Column(
                TopBar(v),
                Showcase(v),
                Ui.Column(
                    Ui.Layer(Parts.Tabs(tab => v.OnSetTab(v.tabNames[tab]), ("run", "Gear"), ("bag", "Items")).As(out v.tabs)).Padding(18, 12),
                    Ui.Layer(List(v), Empty(v)).Flex()
                ).Back(new(Palette.Sand)).Flex(),
                tabs
            ).Name("SafeArea").Fill(),
            Ui.Make<GearFilterView>().Set(view => view.inventoryPanel = v).As(out v.gearFilterView),
            Ui.Make<ItemFilterView>().Set(view => view.inventoryPanel = v).As(out v.itemFilterView)
        ).Fill().With<Element, LobbySensitiveNavBarVB>(bars => (v.navBar, bars.lobbyBar, bars.defaultBar) = (bars, v.backButton, v.mainTabs));
    }

    private static Element TopBar(InventoryPV v)
    {
        var bar = Parts.TopBar(
            "Kit",
            v.OnClickBack,
            Parts.Chip("tokens/coin", Parts.ChipText().As(out v.coinsText)),
            Ui.Layer(
                Parts.IconButton("filter", v.OnFilterButtonClicked, Look.QuietOnNight).Name("Filter"),
                Parts.Badge(Palette.Night).As(out v.filterBadge).Place(Align.TopRight, 10, 10)),
            Parts.IconButton("share", v.OnShareButtonClicked, Look.QuietOnNight));
        // Looked up by child name, so renaming "Back" in the top bar breaks this. It must be set
        // before Layout's last step, which hands it to the navigation bar as the lobby bar.
        v.backButton = bar.Transform.Find("Back")!.SceneObject;
        return bar;
    }

    private static Element Showcase(InventoryPV v)
    {
        var equipped = Ui.Text("EQUIPPED", Look.Cap.On(Palette.Paper)).Inactive();
        // Kept as a scene object because SetShowcasedItem only switches it on or off, by whether
        // the selected row is equipped.
        v.equippedLabel = equipped.Object;
        return Ui.Layer(
            Ui.Image("art/scenes/kit-room").Place(Align.Top, 0, Parts.BarHeight + 12),
            Ui.Shape(new(Color.White.WithAlpha(0.2f), 125)).Size(250, 250).Place(Align.TopLeft, 26, -52),
            Ui.Layer(
                Ui.Image().As(out v.itemIcon).Size(256, 256).Place(Align.Center),
                Parts.Icon("lock", Palette.Paper, 64).As(out v.lockIcon).Place(Align.Center).Inactive()
            ).Size(256, 256).Place(Align.TopLeft, 16, -108),
            Ui.Column(
                Ui.Row(Ui.Image().As(out v.roleIcon).Size(52, 52).Inactive(), equipped).AlignTo(Align.Left).Gap(12).Size(0, 52),
                Parts.Name("", Look.Title.On(Palette.Paper).At(Align.TopLeft) with { Size = 38 })
                    .Set(name => name.MaxLines = 2).As(out v.displayNameText).Size(0, 84)
            ).Gap(8).Size(224, 0).Place(Align.TopRight, -16, -14),
            Ui.Make<GearInventoryItemDetails>().Set(details => (details.onShowDetails, details.onCraft) = (v.OnShowGearDetailsPanel, v.OnShowCraftingDetails))
                .As(out v.gearItemDetails).Fill().Inactive(),
            Side(Ui.Make<CraftableInventoryItemDetails>().Set(details => details.onCraft = v.OnShowCraftingDetails).As(out v.craftableItemDetails).Inactive()),
            Side(Ui.Make<GenericInventoryItemDetails>().As(out v.genericItemDetails).Inactive())
        ).Back(new(Palette.PineLight)).Clip().Size(0, ShowcaseHeight + ShelfHeight);

        // Places the details of items that aren't gear. The last inset is 26 + 20 = 46, which
        // includes the shelf strip added to the showcase's height.
        static Element Side(Element details) => Ui.Layer(details).Fill(300, 168, 16, ShelfHeight + 20);
    }

    private static Element List(InventoryPV v)
    {
        var rows = Ui.Grid(Columns, new(0, InventoryListItem.Height)).Gap(15).Padding(18, 22).With(out v.itemList);
        // Ties the handler to this grid and to the row type. The casts of AllEntries to
        // InventoryListItem elsewhere depend on that type.
        v.itemList.FillWith<InventoryListItem>(rows);
        // The canvas group covers the whole scroll view, so PopulateInventoryItemsList can fade
        // the list out, swap its rows unseen and fade it in.
        return Ui.Scroll(out _, rows).As(out v.itemListScrollView).With(out v.itemListCanvasGroup);
    }

    private static Element Empty(InventoryPV v)
    {
        var empty = Parts.Empty("tokens/spark", "").With(out v.emptyInventoryGroup);
        // The text starts empty and is written by ListGear or ListItems. The group starts
        // transparent and lets touches through, because it shares a layer with the list.
        v.emptyInventoryText = empty.Object.GetComponentInChildren<Label>(includeInactive: true)!;
        (v.emptyInventoryGroup.Alpha, v.emptyInventoryGroup.BlocksRaycasts) = (0, false);
        return empty;
    }
}
