using Trailvex.Client.Screens;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

public partial class PVCHelper
{
    private readonly PanelTypeAssetReference loadingPanel = new(BootPanels.Loading);
    private int calls;

    /// <summary>Whether the player waits for the answer to a call, and can't leave the screen.</summary>
    public static bool IsWaiting => InstanceExists && Instance.calls > 0;

    /// <summary>Covers the screen with the loading wheel until a call that the player has asked for is answered.</summary>
    public async FrameTask<T> CoverUntil<T>(FrameTask<T> call)
    {
        if (call.IsCompleted)
            return await call;
        calls++;
        try
        {
            await PushLoading(loadingPanel);
            return await call;
        }
        finally
        {
            calls--;
            await PopLoading();
        }
    }
}
