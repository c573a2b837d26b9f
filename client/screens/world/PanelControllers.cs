using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>The controllers of the panels that the features declare; each makes its view when it is first shown.</summary>
[Template("ui/PanelControllers")]
public class PanelControllers : Component, ILayout<PanelControllers>
{
    public static Element Layout(PanelControllers _) => Ui.Layer([.. On(stack => stack != StackName.Boot, RegisterEvent.UIManager)]);

    internal static IEnumerable<Element> On(Func<StackName, bool> isWanted, RegisterEvent registerOn) =>
        from panel in PanelsAttribute.Declared()
        where isWanted(panel.Declaration.Stack)
        select panel.Declaration.CreateController(panel.AssetId, registerOn);
}
