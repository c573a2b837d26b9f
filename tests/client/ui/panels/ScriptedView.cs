using Trailvex.Client.UI;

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
