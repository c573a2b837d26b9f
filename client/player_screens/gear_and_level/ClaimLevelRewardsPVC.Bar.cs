using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

// The bar runs up to the new level, and on from there.
public partial class ClaimLevelRewardsPVC
{
    private const int StepMilliseconds = 50;
    private const float StepLength = 0.05f;

    /// <summary>So little of the way is done in one step.</summary>
    private const float Rest = 0.02f;

    private float lerpElapsed;
    private Routine? barAnimation;

    private PlayerLevelProgress Bar => View!.playerLevelProgress;

    /// <summary>For events of an animation.</summary>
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

    /// <summary>One that still runs for the level before stops.</summary>
    public void BeginExperienceBarAnimation()
    {
        Log("Player level up sequence is starting");
        StopRoutine(barAnimation);
        lerpElapsed = 0;
        barAnimation = StartRoutine(async token =>
        {
            await TweenBarPosXToOne(token);
            if (bootstrapperController is { IsRestarting: true })
                return; // the player's profile is gone already
            AtLevelUp();
            await TweenBarPosZeroToX(token);
            EndExperienceBarAnimation();
        });
    }

    public void StartExpSoundEvent() => WWiseHelper.PostEventWithoutCallback(View!.startXpSoundEvent);
    public void StopExpSoundEvent() => WWiseHelper.PostEventWithoutCallback(View!.stopXpSoundEvent);

    /// <summary>Faster and faster.</summary>
    private async FrameTask TweenBarPosXToOne(CancellationToken token)
    {
        await NextStep(token);
        while (Bar.ProgressValue <= 1 - Rest)
        {
            Bar.ProgressValue += (1 - Bar.ProgressValue) * Math.Clamp(lerpElapsed, 0, 1);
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
        while (Bar.ProgressValue <= NewRatValue - Rest)
        {
            Bar.ProgressValue = NewRatValue * Math.Clamp(lerpElapsed / 2, 0, 1);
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
