using Trailvex.Client.Events;

namespace Trailvex.Client.Store;

/// <summary>The section of donations, which shows the time left in the charity event.</summary>
public class StoreSection_Charity : StoreSection
{
    internal Label expirationText = null!;
    internal GameEvent charityEventAsset = null!;

    /// <summary>The label with its icon; hidden while there is no time to show.</summary>
    internal SceneObject clock = null!;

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
        expirationText.Text = charity == null || EventsController.IsEventFinished(charity) ? "" : EventsController.FormatTimeRemaining(charity.EndTimeUtc);
        clock.SetActive(expirationText.Text != "");
    }
}
