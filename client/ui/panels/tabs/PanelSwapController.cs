namespace Trailvex.Client.UI;

/// <summary>Swaps the tabs of one tab area: hides the old one and shows the new one concurrently, with input locked.</summary>
public class PanelSwapController(IPanelSwapSystem swapSystem, IPanelViewContainer viewContainer, IUIEventManager? eventManager) : IPanelSwapController
{
    private IPanelViewController? activePanelController;

    public virtual async Task TransitionAsync()
    {
        eventManager?.Lock();
        try
        {
            var next = swapSystem.CurrentViewController;
            if (next is { IsViewLoaded: false })
            {
                next.SetParentViewContainer(viewContainer);
                await next.LoadViewAsync();
                if (swapSystem.CurrentViewController != next)
                    return; // a newer swap shows another tab
            }

            await TransitionTo(next);
        }
        catch (Exception e)
        {
            EngineLog.Exception(e);
        }
        finally
        {
            eventManager?.Unlock();
        }
    }

    private async Task TransitionTo(IPanelViewController? next)
    {
        var previous = activePanelController;
        activePanelController = next; // set before the await, so that an overlapping swap hides this tab
        try
        {
            await TransitionDefault(previous, next);
        }
        catch
        {
            if (activePanelController == next)
                activePanelController = previous;
            throw;
        }
    }

    private async Task TransitionDefault(IPanelViewController? hideController, IPanelViewController? showController)
    {
        var hide = hideController?.HideAsync();
        showController?.SetParentViewContainer(viewContainer);
        var show = showController?.ShowAsync();
        if (hide != null)
            await hide;
        if (show != null)
            await show;
    }
}
