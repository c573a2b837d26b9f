using Trailvex.Client.Events;
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

// The live event that players are to know of.
public partial class FindRunScreenPV
{
    internal CanvasGroup eventBanner = null!;
    internal CanvasGroup noEventBanner = null!;
    internal Label eventHeader = null!;
    internal Image eventObjective = null!;
    internal SceneObject eventLock = null!;
    internal MultiImageButton selectEvent = null!;
    internal Color eventOngoingSwatch = Palette.Coral;
    internal Color eventFinishedSwatch = Palette.Teal;
    internal Image[] eventBorderComponents = [];

    private GameEventDetail? lastKnownActiveEvent;
    private bool bypassEventLevelRequirement;

    public static void SetCanvasGroupVisible(CanvasGroup? group, bool isVisible)
    {
        if (group == null)
            return;
        group.Alpha = isVisible ? 1 : 0;
        group.Interactable = group.BlocksRaycasts = isVisible;
    }

    public void ToggleEventBanner(bool hasEvent)
    {
        SetCanvasGroupVisible(eventBanner, hasEvent);
        SetCanvasGroupVisible(noEventBanner, !hasEvent);
    }

    /// <param name="locked">The player has not reached the event's level.</param>
    public async FrameTask SetBannerDetails(GameEventDetail currentEvent, bool locked)
    {
        if (bypassEventLevelRequirement)
            locked = false;
        lastKnownActiveEvent = currentEvent;
        if (currentEvent.Content?.IconReference is { HasId: true } icon)
            eventObjective.Sprite = await icon.LoadCached();
        var isFinished = EventsController.IsEventFinished(currentEvent);
        eventHeader.Text = isFinished
            ? $"EVENT FINISHED\r\n{EventsController.FormatTimeRemaining(currentEvent.DisappearTimeUtc)}"
            : $"EVENT ONGOING\r\n{EventsController.FormatTimeRemaining(currentEvent.EndTimeUtc)}";
        foreach (var border in eventBorderComponents)
            border.Color = isFinished ? eventFinishedSwatch : eventOngoingSwatch;
        ShowLock(locked);
    }

    /// <summary>Lets administrators into an event whatever their level. Once switched off, the lock is back with the next appearance.</summary>
    public void ToggleBypassEventLevelRequirement()
    {
        eventLock.SetActive(bypassEventLevelRequirement);
        bypassEventLevelRequirement = !bypassEventLevelRequirement;
        if (lastKnownActiveEvent != null)
            SetBannerDetails(lastKnownActiveEvent, false).Forget();
    }

    private void ShowLock(bool locked)
    {
        eventLock.SetActive(locked);
        selectEvent.Interactable = !locked;
    }
}
