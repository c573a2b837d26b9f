/*
 * Holds a story and its texts until the popup is about to appear, then hands them to the view and
 * reports how the player closed it. Setup has to come first, since StoryData starts out null and
 * the view reads its mode at once.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>Tells the story of an obstacle that has been destroyed.</summary>
public class PlatformStoryModalPVC : KelvadiPVCModalBehaviour<PlatformStoryModalPV, PlatformStoryModalPVC.EPlatformStoryModalResult>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PlatformStoryModalPVC));

    public PlatformStoryData StoryData { get; private set; } = null!;
    public string StoryTitle { get; private set; } = "";
    public string StoryBody { get; private set; } = "";

    public void Setup(PlatformStoryData data, string storyTitle, string storyBody) => (StoryData, StoryTitle, StoryBody) = (data, storyTitle, storyBody);

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        // Awaited, so this step ends only when a letter's portrait has loaded and the layout is
        // chosen.
        await View!.Setup(StoryData, StoryTitle, StoryBody);
    }

    public override async FrameTask<EPlatformStoryModalResult> WaitForModalCompletedOrCancelled() =>
        await WaitForView(log) ? View!.LastResult : EPlatformStoryModalResult.Cancelled;

    public enum EPlatformStoryModalResult
    {
        None = 0,
        Complete = 1,
        Cancelled = 2,
    }
}
