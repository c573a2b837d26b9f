using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Inventory details of an item that is neither gear nor an ingredient: only its description.</summary>
public class GenericInventoryItemDetails : Component, ILayout<GenericInventoryItemDetails>
{
    internal Label descriptionText = null!;

    public static Element Layout(GenericInventoryItemDetails v) =>
        Ui.Layer(Ui.Text("", Look.Body.On(Palette.Paper).At(Align.TopLeft)).As(out v.descriptionText));

    public void SetShowcasedItem(BaseItem item) => descriptionText.Text = item.Description ?? "";
}
