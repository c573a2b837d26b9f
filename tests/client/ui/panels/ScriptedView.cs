using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

/// <summary>A view whose loading and transitions the test can delay or fail.</summary>
internal sealed class ScriptedView : PanelView
{
    /// <summary>Awaited in LoadAsync, with the panel's name. Static, because a test has no reference to a view before it loads.</summary>
    public static Func<string, FrameTask>? Loading { get; set; }

    /// <summary>Awaited during each show and hide.</summary>
    public static Func<string, CancellationToken, FrameTask>? Moving { get; set; }

    private string PanelName => this.TemplateName();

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
