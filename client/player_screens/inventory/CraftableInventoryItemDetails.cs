/*
 * Shows how far the player has come with a recipe, as a text, a bar and a button that follow from
 * the same two counts. Layout stores the elements in the fields, so it has to run before
 * SetShowcasedItem writes to them. The button looks up onCraft when pressed, so the callback can
 * be set later.
 */
using System.Globalization;
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Inventory details of a crafting ingredient: its description, the recipe's progress and the craft button.</summary>
public class CraftableInventoryItemDetails : Component, ILayout<CraftableInventoryItemDetails>
{
    internal Label descriptionText = null!;
    internal Label progressText = null!;
    internal Image progressBarImage = null!;
    internal Button craftButton = null!;

    /// <summary>Opens the recipe.</summary>
    internal Action? onCraft;

    public static Element Layout(CraftableInventoryItemDetails v) => Ui.Column(
        Ui.Text("", Look.Body.On(Palette.Paper).At(Align.TopLeft)).As(out v.descriptionText),
        Ui.Space(),
        Ui.Row(
            Parts.Bar(Palette.Rarity[3], out v.progressBarImage, 20, Palette.Night.WithAlpha(0.4f)).Flex(),
            Ui.Text("", Look.Label.On(Palette.Paper)).As(out v.progressText)
        ).AlignTo(Align.Left).Gap(10),
        Parts.Button("Craft", () => v.onCraft?.Invoke(), Look.Main, "hammer").As(out v.craftButton)
    ).Gap(14);

    public void SetShowcasedItem(BaseItem item, int recipeCurrentProgress, int recipeMaxProgress)
    {
        descriptionText.Text = item.Description ?? "";
        progressText.Text = string.Create(CultureInfo.InvariantCulture, $"{recipeCurrentProgress}/{recipeMaxProgress}");
        // The cast keeps the fraction: 3 of 4 fills 0.75, where integer division would give 0.
        progressBarImage.FillAmount = (float)recipeCurrentProgress / recipeMaxProgress;
        // Having more than required also enables the button.
        craftButton.Interactable = recipeCurrentProgress >= recipeMaxProgress;
    }
}
