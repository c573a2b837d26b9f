using Trailvex.Client.Events;
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

// The live event banner.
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
    internal string eventFinishedHeader = "EVENT FINISHED";
    internal string eventOngoingHeader = "EVENT ONGOING";

    /// <summary>The text in the banner's place while there is no event.</summary>
    internal string missionHeader = "No event today. The road is yours.";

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

    /// <param name="locked">Whether the player is below the event's required level.</param>
    public async FrameTask SetBannerDetails(GameEventDetail currentEvent, bool locked)
    {
        if (bypassEventLevelRequirement)
            locked = false;
        lastKnownActiveEvent = currentEvent;
        if (currentEvent.Content?.IconReference is { HasId: true } icon)
            eventObjective.Sprite = await icon.LoadCached();
        ShowTimeLeft();
        ShowLock(locked);
    }

    /// <summary>Shows how long the banner's event still runs or, after its end, how long its rewards can be claimed.</summary>
    public void ShowTimeLeft()
    {
        if (lastKnownActiveEvent is not { } shown)
            return;
        var isFinished = EventsController.IsEventFinished(shown);
        eventHeader.Text = isFinished
            ? $"{eventFinishedHeader}\r\n{EventsController.FormatTimeRemaining(shown.DisappearTimeUtc)}"
            : $"{eventOngoingHeader}\r\n{EventsController.FormatTimeRemaining(shown.EndTimeUtc)}";
        foreach (var border in eventBorderComponents)
            border.Color = isFinished ? eventFinishedSwatch : eventOngoingSwatch;
    }

    /// <summary>
    /// Toggles the administrators' bypass of the event's level requirement. After it is turned off, the lock returns when the screen next appears.
    /// </summary>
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
