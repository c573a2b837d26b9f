/*
 * Starts the matching async operation and returns without waiting for the transitions. The list
 * itself has already changed on return, so Count is up to date although the views may not be.
 */
namespace Trailvex.Client.UI;

/// <summary>Fire-and-forget versions of the stack operations. Failures are logged.</summary>
public partial class PanelStackSystem
{
    public void Push(IPanelViewController? controller) => PushAsync(controller).Forget();
    public void Push(IPanelViewController[]? controllers) => PushAsync(controllers).Forget();
    public void Pop() => PopAsync().Forget();
    /// <summary>
    /// A count outside 0 to Count fails the task instead of throwing here, and removes nothing:
    /// with 3 panels, Pop(5) leaves all 3, while PopAndPush(5, ...) lowers the count to 3.
    /// </summary>
    public void Pop(int count) => PopAsync(count).Forget();
    public void PopSpecific(IPanelViewController controller) => PopSpecificAsync(controller).Forget();
    public void PopToIndex(int index) => PopToIndexAsync(index).Forget();
    public void PopAndPush(int popCount, IPanelViewController[]? controllers) => PopAndPushAsync(popCount, controllers).Forget();
    public void PopAndPush(int popCount, IPanelViewController? controller) => PopAndPushAsync(popCount, controller).Forget();
    public void Clear() => ClearAsync().Forget();
    public void ClearAndPush(IPanelViewController[]? controllers) => ClearAndPushAsync(controllers).Forget();
    public void ClearAndPush(IPanelViewController? viewController) => ClearAndPushAsync(viewController).Forget();
}
