using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

// The experience bar's animation: it fills up, resets, then grows to the progress in the new level.
public partial class ClaimLevelRewardsPVC
{
    private const int StepMilliseconds = 50;
    private const float StepLength = 0.05f;

    /// <summary>Within this distance of its target, the bar snaps to it.</summary>
    private const float SnapDistance = 0.02f;

    // The values of lerpElapsed at which the run up to full, and the run from empty to the new fill, are complete.
    internal float lerpDurationXToOne = 1;
    internal float lerpDurationZeroToX = 2;

    private float lerpElapsed;
    private Routine? barAnimation;

    private PlayerLevelProgress Bar => View!.playerLevelProgress;

    /// <summary>An entry point for animation events.</summary>
    public void TriggerBeginExperienceBarAnimation()
    {
        Log($"{nameof(ClaimLevelRewardsPVC)}.{nameof(TriggerBeginExperienceBarAnimation)}");
        BeginExperienceBarAnimation();
    }

    /// <inheritdoc cref="TriggerBeginExperienceBarAnimation"/>
    public void TriggerLevelUpEvent()
    {
        Log($"{nameof(ClaimLevelRewardsPVC)}.{nameof(TriggerLevelUpEvent)}");
        ShowRewardsWithSoundsAndAnimations(playerController.LocalPlayerLevel);
    }

    /// <summary>Starts the bar animation, and stops one that is still running for the previous level.</summary>
    public void BeginExperienceBarAnimation()
    {
        Log("Player level up sequence is starting");
        StopRoutine(barAnimation);
        lerpElapsed = 0;
        barAnimation = StartRoutine(async token =>
        {
            await TweenBarPosXToOne(token).InThisSession();
            AtLevelUp();
            await TweenBarPosZeroToX(token);
            EndExperienceBarAnimation();
        });
    }

    public void StartExpSoundEvent() => WWiseHelper.PostEventWithoutCallback(View!.startXpSoundEvent);
    public void StopExpSoundEvent() => WWiseHelper.PostEventWithoutCallback(View!.stopXpSoundEvent);

    /// <summary>Fills the bar to 1, accelerating.</summary>
    private async FrameTask TweenBarPosXToOne(CancellationToken token)
    {
        await NextStep(token);
        while (Bar.ProgressValue <= 1 - SnapDistance)
        {
            Bar.ProgressValue += (1 - Bar.ProgressValue) * Math.Clamp(lerpElapsed / lerpDurationXToOne, 0, 1);
            await NextStep(token);
        }

        Bar.ProgressValue = 1;
    }

    private void AtLevelUp()
    {
        ShowRewardsWithSoundsAndAnimations(playerController.LocalPlayerLevel);
        Bar.ProgressValue = 0;
        View!.playerLevelLabel.Text = $"{playerController.LocalPlayerLevel + 1}";
        lerpElapsed = 0;
    }

    private async FrameTask TweenBarPosZeroToX(CancellationToken token)
    {
        await NextStep(token);
        while (Bar.ProgressValue <= NewRatValue - SnapDistance)
        {
            Bar.ProgressValue = NewRatValue * Math.Clamp(lerpElapsed / lerpDurationZeroToX, 0, 1);
            await NextStep(token);
        }

        Bar.ProgressValue = NewRatValue;
    }

    private void EndExperienceBarAnimation()
    {
        Log("Player level up sequence is complete");
        lerpElapsed = 0;
        StopExpSoundEvent();
    }

    private async FrameTask NextStep(CancellationToken token)
    {
        await FrameTask.Delay(StepMilliseconds, token: token);
        lerpElapsed += StepLength;
    }
}
