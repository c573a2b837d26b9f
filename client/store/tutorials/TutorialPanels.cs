using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>The panels of tutorials.</summary>
[Panels]
public static class TutorialPanels
{
    [Panel<TapThroughPanelPVC, TapThroughPanelPV>(StackName.Critical)]
    public const string TapThrough = "panels/TapThrough";

    [Panel<PreRunTutorialPanelPVC, PreRunTutorialPanelPV>(StackName.Critical)]
    public const string PreRunTutorial = "panels/PreRunTutorial";

    [Panel<TutorialPVC, TutorialPV>(StackName.Tutorial)]
    public const string Tutorial = "panels/Tutorial";

    [Panel<SkipTutorialModalPVC, SkipTutorialModalPV>(StackName.Main)]
    public const string SkipTutorial = "panels/SkipTutorial";
}
