/*
 * Switches the popup between countdown and expired notice, and redraws the countdown in each
 * update from the state of AntiCheatController.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Run;

public partial class UnnaturalSpeedSlowPV : PanelViewSelfController<UnnaturalSpeedSlowPVC>
{
    /// <summary>Shown during the countdown.</summary>
    internal SceneObject timerView = null!;

    /// <summary>Shown once the run has been ended.</summary>
    internal SceneObject expiredView = null!;
    internal Image meterFill = null!;
    internal Label messageText = null!;
    internal Label timeRemainingText = null!;

    private static AntiCheatController antiCheat => AntiCheatController.Instance;

    public void Initialize()
    {
        timerView.SetActive(true);
        expiredView.SetActive(false);
        // Overwrites the label's own text, so a later call finds no placeholder and keeps the
        // first number.
        messageText.Text = messageText.Text.Replace("{resumeDuration}", antiCheat.MinRunResumeTime.ToString());
    }

    public void SetAsTimerExpired()
    {
        timerView.SetActive(false);
        expiredView.SetActive(true);
    }

    public void OnReturnHome() => controller.ReturnHome();

    protected override void Update()
    {
        // Once the notice is showing, the countdown is left alone.
        if (!timerView.ActiveSelf)
            return;
        var remaining = antiCheat.RemainingTime;
        // The share of time left: 5 of 20 seconds fills 0.25.
        meterFill.FillAmount = remaining / antiCheat.MinRunKickoutTime;
        // Rounds up, so 4.2 seconds shows as 5s.
        timeRemainingText.Text = $"{MathF.Ceiling(remaining)}s";
    }
}
