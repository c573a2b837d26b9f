/*
 * Fills the recipe screen with a gear's data and shows whether the player can pay for the craft.
 * The controller calls SetShowcasedItem, which passes gear on to SetShowcasedGear; that sets the
 * texts, the balance, the costs and the skills at once and lets the pictures arrive later. Prices
 * and checks use only the first item and the first currency among the recipe's inputs, compared
 * with what PlayerController holds. Clicks on craft go back to the controller.
 */
using System.Globalization;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

public partial class CraftingRecipeDetailsPV : PanelViewSelfController<CraftingRecipeDetailsPVC>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(CraftingRecipeDetailsPV));

    internal new Label Name = null!;
    internal Label Playstyle = null!;
    internal Label Level = null!;
    internal Label HP = null!;
    internal Label Info = null!;

    /// <summary>The player's balance of the recipe's currency.</summary>
    internal Label Balance = null!;

    internal Image[] MoneyIcons = [];
    /// <summary>
    /// Hidden when the recipe asks for no currency, as ItemCost is when it asks for no item.
    /// </summary>
    internal SceneObject CoinCost = null!;
    internal Label UpgradeCoinCost = null!;
    internal SceneObject ItemCost = null!;
    internal Label UpgradeCurrencyCost = null!;
    internal Color CantAffordColor = Palette.Berry;
    internal Label MissingText = null!;
    internal Image Image = null!;
    internal Image TypeImage = null!;
    internal Image UpgradeCurrencyIcon = null!;
    internal SkillListHandler SkillList = null!;
    internal Button ActionButton = null!;
    internal UpgradeButtonDecoration ActionDecoration = null!;
    internal Label CraftLabel = null!;
    internal string craftGearDescriptor = "Craft Gear";

    /// <summary>Incremented for each gear shown, so that a stale picture load is dropped.</summary>
    private int pictureVersion;

    // Checks only the recipe's first input item. True when it has none.
    public static bool CanAffordFragments(CraftingRecipeDetail recipe) =>
        FirstItem(recipe) is not { } input || PlayerController.Instance.CountOfAllItem(input.Item) >= input.Quantity;

    /// <summary>
    /// Looks only at the first currency and is true when there is none. A balance equal to the
    /// price is enough: 250 held for a price of 250 passes.
    /// </summary>
    public static bool CanAffordCoins(CraftingRecipeDetail recipe) =>
        FirstCurrency(recipe) is not { } input || PlayerController.Instance.GetCurrencyAmount(input.Currency) >= input.Quantity;

    public static bool CanAffordUpgrade(bool withFrags, bool withCurrency) => withFrags && withCurrency;

    /// <summary>
    /// Only gear can be shown; for another item type the view stays as it was and a warning is
    /// logged.
    /// </summary>
    public void SetShowcasedItem(BaseItem item, InventoryItemInstance? itemInstance, CraftingRecipeDetail recipe)
    {
        if (item is Gear gear)
            SetShowcasedGear(gear, itemInstance, recipe);
        else
            log.Warn("SetShowcasedItem: type unhandled");
    }

    /// <summary>
    /// A null instance means that the player doesn't own the gear, and it is passed on as null to
    /// the level and skill calls.
    /// </summary>
    public void SetShowcasedGear(Gear gear, InventoryItemInstance? itemInstance, CraftingRecipeDetail recipe)
    {
        (Name.Text, Playstyle.Text, TypeImage.Sprite) = (gear.DisplayName ?? "", gear.Role?.PlayStyle ?? "", gear.Role?.ColoredIcon);
        HP.Text = Number(gear.GetGearLevel(itemInstance).Health);
        Level.Text = $"Lv.{Number(itemInstance.GetGearLevelOrOne())}";
        Info.Text = gear.NarrativeDescription;
        ShowMoney(FirstCurrency(recipe)?.Currency);
        RenderActionButton(gear, itemInstance, recipe, craftGearDescriptor, CanAffordFragments(recipe), CanAffordCoins(recipe));
        SkillList.ShowSkills(gear, itemInstance, showUpgrade: false);
        // Not awaited, so the texts don't wait for the pictures to load.
        ShowPictures(gear, itemInstance, FirstItem(recipe)?.Item).Forget();
    }

    /// <summary>
    /// The two flags must agree with the recipe: pass false only when it has an input of that kind,
    /// because the missing text then reads that input without a null check.
    /// </summary>
    public void RenderActionButton(
        Gear gear, InventoryItemInstance? itemInstance, CraftingRecipeDetail recipe, string descriptor, bool hasFragments, bool hasCurrency)
    {
        var isMaxLevel = gear.IsMaxLevel(itemInstance);
        ActionDecoration.SceneObject.SetActive(!isMaxLevel);
        // At the maximum level the decorated button is hidden and nothing below is updated.
        if (isMaxLevel)
            return;
        ActionButton.Interactable = CanAffordUpgrade(hasFragments, hasCurrency);
        ActionDecoration.Show(ActionButton.Interactable);
        CraftLabel.Text = descriptor;
        ShowCost(ItemCost, UpgradeCurrencyCost, FirstItem(recipe)?.Quantity, hasFragments);
        ShowCost(CoinCost, UpgradeCoinCost, FirstCurrency(recipe)?.Quantity, hasCurrency);
        // One message at a time, with a lack of items first. With 30 of 50 pieces and too few
        // coins, it reads "You have 30 of 50 pieces." and the coins go unmentioned.
        MissingText.Text = !hasFragments ? Lack(FirstItem(recipe)!)
            : !hasCurrency ? Lack(FirstCurrency(recipe)!)
            : PlayerController.Instance.HasResultOf(recipe) ? "You have this one already. This makes a second."
            : "";
        MissingText.SceneObject.SetActive(MissingText.Text != "");
    }

    public void OnClickCraft() => controller.OnClickCraft();

    public void OnClickBack() => PVCHelper.Instance.PopMain(controller).Forget();

    public void OnClickShare() => GearSharing.ShareRecipe(Name.Text);

    private void ShowMoney(VirtualCurrency? currency)
    {
        Balance.Text = PlayerController.Instance.GetCurrencyAmount(currency).TryFormatAsVeryLargeNumber();
        // Without a currency the icons keep the sprites they have.
        foreach (var icon in MoneyIcons)
            currency?.QuantityIconReference?.LoadAndAssignSprite(icon);
    }

    private async FrameTask ShowPictures(Gear gear, InventoryItemInstance? itemInstance, BaseItem? input)
    {
        // If gear A takes version 1 and gear B then takes 2, A's late load finds 1 against 2 and
        // is dropped.
        var version = ++pictureVersion;
        // The parentheses matter: without them the null check would skip the LoadIfAny call too
        // and leave no task to await.
        var fragment = await (input?.ImageReference).LoadIfAny();
        var picture = await gear.GetInstanceSprite(itemInstance);
        // Both sprites are set together after both loads, so the pictures of two gears never mix.
        // The view may also have been destroyed while loading.
        if (version == pictureVersion && this.Exists())
            (UpgradeCurrencyIcon.Sprite, Image.Sprite) = (fragment, picture);
    }

    private static string Lack(ItemQuantityDetail input) =>
        $"You have {PlayerController.Instance.CountOfAllItem(input.Item)} of {input.Quantity} pieces.";

    private static string Lack(CurrencyQuantityDetail input) =>
        $"You have {PlayerController.Instance.GetCurrencyAmount(input.Currency)} of {input.Quantity} {input.Currency?.DisplayNameMany?.ToLowerInvariant()}.";

    /// <summary>
    /// A null cost hides the box, while a cost of 0 still shows it.
    /// </summary>
    private void ShowCost(SceneObject box, Label label, int? cost, bool isAffordable)
    {
        box.SetActive(cost != null);
        (label.Text, label.Color) = (Number(cost ?? 0), isAffordable ? Palette.Ink : CantAffordColor);
    }

    /// <summary>
    /// Null when the inputs or their item list are missing, or when the list is empty; callers take
    /// that as nothing to pay.
    /// </summary>
    private static ItemQuantityDetail? FirstItem(CraftingRecipeDetail recipe) => InputsOf(recipe)?.Items?.FirstOrDefault();

    private static CurrencyQuantityDetail? FirstCurrency(CraftingRecipeDetail recipe) => InputsOf(recipe)?.Currencies?.FirstOrDefault();

    /// <summary>The inputs of the recipe asset, whatever the backend's record lists.</summary>
    private static CraftingRecipeDetail.Inputs? InputsOf(CraftingRecipeDetail recipe) =>
        (recipe.Recipe?.ToDetail(ThisClientEternalPlayerContext.Instance) ?? recipe).CraftingInputs;

    /// <summary>
    /// The invariant culture keeps the numbers the same in every device language.
    /// </summary>
    private static string Number(int number) => number.ToString(CultureInfo.InvariantCulture);
}
