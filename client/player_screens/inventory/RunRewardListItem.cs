namespace Trailvex.Client;

public class RunRewardListItem : ListItem, ILayout<RunRewardListItem>
{
    public static Element Layout(RunRewardListItem v) => Ui.Layer();
}
