/*
 * Declares the tutorial panels: each constant is an asset path, and its attribute ties that path
 * to a controller type, a view type and the stack it belongs to. `ShowStory`, for one, passes its
 * constant to `Assets.Get` to find the panel type.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

[Panels]
public static class TutorialPanels
{
    [Panel<TutorialPVC, TutorialPV>(StackName.Tutorial)]
    public const string Tutorial = "panels/Tutorial";

    /// <summary>
    /// The stack has to agree with the view's `PopCritical` call.
    /// </summary>
    [Panel<TapThroughPanelPVC, TapThroughPanelPV>(StackName.Critical)]
    public const string TapThrough = "panels/TapThrough";

    [Panel<SkipTutorialModalPVC, SkipTutorialModalPV>(StackName.Critical)]
    public const string SkipTapThrough = "panels/SkipTapThrough";

    [Panel<SkipTutorialModalPVC, SkipTutorialModalPV>(StackName.Main)]
    public const string SkipTutorial = "panels/SkipTutorial";

    [Panel<TapStoryPanelPVC, TapStoryPanelPV>(StackName.Critical)]
    public const string TapStory = "panels/TapStory";

    [Panel<IntroReadyPanelPVC, IntroReadyPanelPV>(StackName.Critical)]
    public const string IntroReady = "panels/IntroReady";

    /// <summary>
    /// This view has no controller class of its own, so the generic base serves as one.
    /// </summary>
    [Panel<KelvadiPVCBehaviour<IntroReady2PanelPV>, IntroReady2PanelPV>(StackName.Critical)]
    public const string IntroReady2 = "panels/IntroReady2";

    [Panel<PreRunTutorialPanelPVC, PreRunTutorialPanelPV>(StackName.Critical)]
    public const string PreRunTutorial = "panels/PreRunTutorial";
}
