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

/// <summary>The operations for callers that don't wait. A failure goes to the log.</summary>
public partial class PanelStackSystem
{
    public void Push(IPanelViewController? controller) => PushAsync(controller).Forget();
    public void Push(IPanelViewController[]? controllers) => PushAsync(controllers).Forget();
    public void Pop() => PopAsync().Forget();
    public void Pop(int count) => PopAsync(count).Forget();
    public void PopSpecific(IPanelViewController controller) => PopSpecificAsync(controller).Forget();
    public void PopToIndex(int index) => PopToIndexAsync(index).Forget();
    public void PopAndPush(int popCount, IPanelViewController[]? controllers) => PopAndPushAsync(popCount, controllers).Forget();
    public void PopAndPush(int popCount, IPanelViewController? controller) => PopAndPushAsync(popCount, controller).Forget();
    public void Clear() => ClearAsync().Forget();
    public void ClearAndPush(IPanelViewController[]? controllers) => ClearAndPushAsync(controllers).Forget();
    public void ClearAndPush(IPanelViewController? viewController) => ClearAndPushAsync(viewController).Forget();
}
