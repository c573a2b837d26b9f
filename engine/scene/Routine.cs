namespace Trailvex.Engine;

/// <summary>Work that a component has started and can stop.</summary>
public sealed class Routine
{
    private readonly CancellationTokenSource source = new();

    internal Routine() { }

    /// <summary>False once it has ended or been stopped.</summary>
    public bool IsRunning => !source.IsCancellationRequested;

    internal CancellationToken Token => source.Token;

    internal void Stop() => source.Cancel();
}
