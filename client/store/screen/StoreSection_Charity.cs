using Trailvex.Client.Events;

namespace Trailvex.Client.Store;

/// <summary>The section of donations, shown only while the charity event is running.</summary>
public class StoreSection_Charity : StoreSection
{
    internal Label expirationText = null!;
    internal GameEvent charityEventAsset = null!;

    public override void Initialize(StorePVC storePanel)
    {
        SetupTimeRemaining().Forget();
        base.Initialize(storePanel);
    }

    public async FrameTask SetupTimeRemaining()
    {
        var events = await EventsController.Instance.GetGameEvents(ignoreCache: false);
        // Look the charity event up by id: the suggested event may be a different one.
        var charity = events?.GameEvents.Find(detail => detail.ContentId == charityEventAsset.Id);
        var isRunning = charity != null && !EventsController.IsEventFinished(charity);
        SceneObject.SetActive(isRunning);
        if (isRunning)
            expirationText.Text = EventsController.FormatTimeRemaining(charity!.EndTimeUtc);
    }
}
