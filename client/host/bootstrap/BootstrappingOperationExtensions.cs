using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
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
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Host;

public static class BootstrappingOperationExtensions
{
    /// <summary>The mean of the operations' progress by their weights.</summary>
    public static ProgressValue GetTotalProgress(this List<BootstrappingOperation> operations) => new(
        operations.Sum(operation => operation.OperationProgress.Current.Value * operation.OperationWeight)
        / operations.Sum(operation => operation.OperationWeight));
}
