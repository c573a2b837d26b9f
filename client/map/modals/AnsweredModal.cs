using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>A modal that is still on the main stack after its answer. Disposing pops it.</summary>
/// <param name="Controller">Null when the modal could not be displayed; the result is the default then.</param>
internal sealed record AnsweredModal<TResult>(IPanelViewController? Controller, TResult? Result) : IAsyncDisposable
{
    public bool Displayed => Controller != null;

    public Task PopFrom(PanelStackSystem stack) => Controller == null ? Task.CompletedTask : stack.PopSpecificAsync(Controller);

    public async ValueTask DisposeAsync() => await PopFrom(await PVCHelper.Instance.MainStack.LoadCached());
}
