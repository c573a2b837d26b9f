using Trailvex.Client.UI;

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
