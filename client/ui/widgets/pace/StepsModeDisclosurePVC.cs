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
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>True when the player has read it.</summary>
public class StepsModeDisclosurePVC : KelvadiPVCModalBehaviour<StepsModeDisclosurePV, bool>
{
    /// <summary>Set before each push.</summary>
    public bool inWarningContext;

    /// <summary>Not more than this: the popup has no tutorials.</summary>
    public override void ViewDidAppear() => View!.SetAsWarning(inWarningContext);

    public override FrameTask<bool> WaitForModalCompletedOrCancelled() => View!.WaitForModalCompleteOrCancelled();
}
