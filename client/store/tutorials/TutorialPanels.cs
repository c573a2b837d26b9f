using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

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
