/*
 * Shows a story in one of four layouts and records how the player left it. Setup picks the layout
 * by mode, loads a portrait where there is a place for one, fills the layout and switches the
 * others off. Continue and close end the popup through different calls, each after storing its own
 * LastResult.
 */
using Trailvex.Client.UI;
using static Trailvex.Client.Map.PlatformStoryModalPVC;

namespace Trailvex.Client.Map;

/// <summary>Shows a story in the layout that its mode names.</summary>
public partial class PlatformStoryModalPV : AbstractGenericModalPopupPV<PlatformStoryModalPVC, PlatformStoryModalPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PlatformStoryModalPV));

    internal PlatformStoryModalView viewTest = null!;
    internal PlatformStoryModalView viewPrivateMessage = null!;
    internal PlatformStoryModalView viewReport = null!;
    internal PlatformStoryModalView viewTranscript = null!;

    public PlatformStoryData? storyData { get; private set; }
    public string storyTitle { get; private set; } = "";
    public string storyBody { get; private set; } = "";
    public EPlatformStoryModalResult LastResult { get; private set; }

    public async FrameTask Setup(PlatformStoryData data, string title, string body)
    {
        (storyData, storyTitle, storyBody) = (data, title, body);
        // A title is passed on just for the layouts that registered a label for it. An unknown
        // mode gives null twice, so nothing is filled and all four layouts are hidden.
        var (shown, shownTitle) = data.PlatformStoryMode switch
        {
            EPlatformStoryMode.Transcript => (viewTranscript, null),
            EPlatformStoryMode.Report => (viewReport, null),
            EPlatformStoryMode.PrivateMessage => (viewPrivateMessage, title),
            EPlatformStoryMode.Test => (viewTest, title),
            _ => default((PlatformStoryModalView?, string?)),
        };
        // The letter alone has an image for a portrait, so the other modes load nothing.
        var portrait = shown == viewPrivateMessage ? await data.PmPortraitSprite.LoadIfAny() : null;
        shown?.Setup(this, body, shownTitle, portrait);
        // Runs after the fill, so the layout is switched on with its texts and portrait already
        // set.
        foreach (var layout in new[] { viewTest, viewPrivateMessage, viewReport, viewTranscript })
            layout.SceneObject.SetActive(layout == shown);
    }

    public void OnCompletePressed()
    {
        LastResult = EPlatformStoryModalResult.Complete;
        OnFinished();
    }

    public void OnCancelPressed()
    {
        LastResult = EPlatformStoryModalResult.Cancelled;
        OnCancelled();
    }

    public override void OnShowPopup() => log.Info("PlatformStoryModalPV.OnShowPopup: showing platform story modal");

    public override void OnHidePopup() => log.Info("PlatformStoryModalPV.OnHidePopup: hiding platform story modal");
}
