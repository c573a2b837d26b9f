namespace Trailvex.Client;

[Template("ui/ClaimLevelRewards")]
public class ClaimLevelRewardsPV : TweenedPanelView, IModalPanelView, ILayout<ClaimLevelRewardsPV>
{
    public static Element Layout(ClaimLevelRewardsPV v) => Ui.Layer();

    public FrameTask<bool> WaitForModalCompleteOrCancelled() => throw new NotImplementedException();
}
