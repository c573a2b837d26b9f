using System.Diagnostics.CodeAnalysis;

namespace Trailvex.Engine;

/// <summary>Work that a component has started and can stop.</summary>
[SuppressMessage("Design", "CA1001", Justification = "A token source without a timer or a wait handle holds nothing to release.")]
public sealed class Routine
{
    private readonly CancellationTokenSource source = new();

    internal Routine() { }

    /// <summary>False once it has ended or been stopped.</summary>
    public bool IsRunning => !source.IsCancellationRequested;

    internal CancellationToken Token => source.Token;

    internal void Stop() => source.Cancel();
}
