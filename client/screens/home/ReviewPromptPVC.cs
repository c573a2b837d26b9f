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
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Asks the player to rate the game in the store.</summary>
public class ReviewPromptPVC : KelvadiPVCModalBehaviour<ReviewPromptPV, bool>
{
    public override FrameTask<bool> WaitForModalCompletedOrCancelled() => View!.WaitForModalCompleteOrCancelled();
}
