using Trailvex.Client.Events;

namespace Trailvex.Client.Store;

/// <summary>A section that shows its remaining time, and hides once that is over.</summary>
public class StoreSection_TimeLimited : StoreSection
{
    private static readonly ILog log = LogManager.GetLogger(nameof(StoreSection_TimeLimited));

    internal Label expirationText = null!;

    /// <summary>Used only for validation: the section is also shown before its start.</summary>
    internal DateTimeConfig StartDateAndTime = new();

    internal DateTimeConfig EndDateAndTime = new();

    public bool ValidateEndTimeIsGreaterThanStartTime() => EndDateAndTime.UtcDateTime > StartDateAndTime.UtcDateTime;

    public override void Initialize(StorePVC storePanel)
    {
        var end = EndDateAndTime.UtcDateTime;
        if (Time.UtcNow > end)
        {
            log.Warn($"A time-limited store section has expired and should be taken out of the store's layout. End: {end:u}, now: {Time.UtcNow:u}");
            SceneObject.SetActive(false);
            return;
        }

        base.Initialize(storePanel);
        expirationText.Text = EventsController.FormatTimeRemaining(end);
    }
}
