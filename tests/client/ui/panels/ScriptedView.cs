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
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

/// <summary>A view that loads, comes and goes as the test says.</summary>
internal sealed class ScriptedView : PanelView
{
    /// <summary>By the name of the panel, because a view is first known when it loads.</summary>
    public static Func<string, FrameTask>? Loading { get; set; }

    /// <summary>Comes before a view has fully shown or hidden.</summary>
    public static Func<string, CancellationToken, FrameTask>? Moving { get; set; }

    private string PanelName => Name.Replace("(Clone)", "");

    public static void Forget() => (Loading, Moving) = (null, null);

    public override async Task LoadAsync()
    {
        if (Loading != null)
            await Loading(PanelName);
    }

    public override async Task ShowAsync(CancellationToken cancellationToken)
    {
        await base.ShowAsync(cancellationToken);
        if (Moving != null)
            await Moving(PanelName, cancellationToken);
    }

    public override async Task HideAsync(CancellationToken cancellationToken)
    {
        if (Moving != null)
            await Moving(PanelName, cancellationToken);
        if (!cancellationToken.IsCancellationRequested)
            await base.HideAsync(cancellationToken);
    }
}
