/*
 * Gives the live event toast its progress bar and fill sounds. EventUpdatedToastPVC calls Setup on
 * the bar with the event's detail as the toast appears, so Layout must have assigned progressBar
 * by then.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Shows the score of a live event against its rewards.</summary>
public partial class EventUpdatedToastPV : ToastPV
{
    internal EventProgressBar progressBar = null!;
    internal SoundEvent? startFillSoundEvent;
    internal SoundEvent? stopFillSoundEvent;

    public void TweenProgressMeter(GameEventDetail gameEventDetail, int oldValue, int newValue) => progressBar.Setup(gameEventDetail);
    public void StartFillSoundEvent() => WWiseHelper.PostEventWithoutCallback(startFillSoundEvent);
    public void StopFillSoundEvent() => WWiseHelper.PostEventWithoutCallback(stopFillSoundEvent);
}
