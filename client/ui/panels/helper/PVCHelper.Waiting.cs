using Trailvex.Client.Host;
using Trailvex.Client.Screens;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

public partial class PVCHelper
{
    private readonly PanelTypeAssetReference loadingPanel = new(BootPanels.Loading);

    /// <summary>The session of each call that the player waits for. An answer may arrive after its session has ended, and another has begun.</summary>
    private readonly List<CancellationToken> waits = [];

    /// <summary>Whether the player waits for the answer to a call, or for the boot screen after a logout, and can't leave the screen.</summary>
    public static bool IsWaiting => GameSession.IsOver || (InstanceExists && Instance.waits.Contains(GameSession.Token));

    /// <summary>Covers the screen with the loading wheel until a call that the player has asked for is answered.</summary>
    public async FrameTask<T> CoverUntil<T>(FrameTask<T> call)
    {
        if (call.IsCompleted)
            return await call;
        var session = GameSession.Token;
        waits.Add(session);
        try
        {
            await PushLoading(loadingPanel);
            return await call;
        }
        finally
        {
            waits.Remove(session);
            await PopLoading();
        }
    }
}
