namespace Trailvex.Client;

/// <summary>A view that is simply switched on and off.</summary>
public class PanelView : PanelViewBase
{
    public override Task LoadAsync() => Task.CompletedTask;

    public override Task ShowAsync(CancellationToken cancellationToken)
    {
        SceneObject.SetActive(true);
        return Task.CompletedTask;
    }

    public override Task HideAsync(CancellationToken cancellationToken)
    {
        SceneObject.SetActive(false);
        return Task.CompletedTask;
    }
}
