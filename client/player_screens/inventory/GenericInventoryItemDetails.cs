using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Says what the shown item is for.</summary>
public class GenericInventoryItemDetails : Component, ILayout<GenericInventoryItemDetails>
{
    internal Label descriptionText = null!;

    public static Element Layout(GenericInventoryItemDetails v) => Ui.Layer(Ui.Text("", Look.Body.On(Palette.Paper).At(Align.TopLeft)).As(out v.descriptionText));

    public void SetShowcasedItem(BaseItem item) => descriptionText.Text = item.Description ?? "";
}
