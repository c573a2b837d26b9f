using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class IndoorFeedbackTests : IDisposable
{
    private const string Prompt = "LeaveIndoorFeedback";

    private readonly WorldStage stage = new();

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_prompt_closes_when_the_player_returns_or_the_form_does_not_open(bool leavesTheGame)
    {
        var answer = Ask();
        stage.Host.Click("Write to us");
        stage.Host.Click("Write to us");
        Assert.Equal([PlayerController.Instance.indoorFeedbackUrl], stage.Host.Opened);
        stage.Host.SetFocus(!leavesTheGame);
        stage.Host.Step(0.25f, 40);
        Assert.Equal(leavesTheGame ? Prompt : "", stage.Sight());

        stage.Host.SetFocus(true);
        stage.Settle();
        Assert.Equal(("", true), (stage.Sight(), stage.Host.Run(answer).Result));
    }

    [Fact]
    public void A_cancel_during_the_flow_answers_no_and_pops_nothing()
    {
        var answer = Ask();
        stage.Host.Click("Write to us");
        stage.Host.Click("Not now");
        stage.Host.Step(0.25f, 20);

        Assert.Equal((Prompt, false), (stage.Sight(), stage.Host.Run(answer).Result));
    }

    private FrameTask<(bool Pushed, bool Result)> Ask()
    {
        var answer = PVCHelper.Instance.CriticalPVCActionThenPushModal<LeaveIndoorFeedbackPVC, LeaveIndoorFeedbackPV, bool>(
            new PanelTypeAssetReference(IndoorFeedbackPanels.LeaveIndoorFeedback), _ => { });
        stage.Settle();
        return answer.AsFrameTask();
    }
}
