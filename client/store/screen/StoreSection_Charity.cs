using Trailvex.Client.Events;

namespace Trailvex.Client.Store;

/// <summary>The section of donations, shown only while the charity event is running.</summary>
public class StoreSection_Charity : StoreSection
{
    internal Label expirationText = null!;
    internal GameEvent charityEventAsset = null!;

    /// <summary>Null while it is unknown or not scheduled.</summary>
    private GameEventDetail? charity;

    public override void Initialize(StorePVC storePanel)
    {
        SetupTimeRemaining().Forget();
        base.Initialize(storePanel);
    }

    public async FrameTask SetupTimeRemaining()
    {
        var events = await EventsController.Instance.GetGameEvents(ignoreCache: false);
        // Look the charity event up by id: the suggested event may be a different one.
        charity = events?.GameEvents.Find(detail => detail.ContentId == charityEventAsset.Id);
        ShowTimeRemaining();
    }

    protected override void Update()
    {
        if (charity != null)
            ShowTimeRemaining();
    }

    /// <summary>Hides the section without a running charity event.</summary>
    private void ShowTimeRemaining()
    {
        var isRunning = charity != null && !EventsController.IsEventFinished(charity);
        SceneObject.SetActive(isRunning);
        if (isRunning)
            expirationText.Text = EventsController.FormatTimeRemaining(charity!.EndTimeUtc);
    }
}
