using Trailvex.Client.Utility;

namespace Trailvex.Client.Host;

/// <summary>One step of the start-up, run once.</summary>
public class BootstrappingOperation
{
    /// <param name="operation">Reports its own progress.</param>
    public BootstrappingOperation(
        BootstrappingOperationPhase phase, Func<DecimalProgress, Task> operation, string operationName, float operationWeight, bool allowFailure)
        : this(phase, operationName, operationWeight, allowFailure) => Operation = operation;

    /// <inheritdoc cref="BootstrappingOperation(BootstrappingOperationPhase, Func{DecimalProgress, Task}, string, float, bool)"/>
    public BootstrappingOperation(
        BootstrappingOperationPhase phase, Func<DecimalProgress, FrameTask> operation, string operationName, float operationWeight, bool allowFailure)
        : this(phase, progress => operation(progress).AsTask(), operationName, operationWeight, allowFailure)
    {
    }

    public BootstrappingOperation(BootstrappingOperationPhase phase, Func<Task> operation, string operationName, bool allowFailure)
        : this(phase, async Task (DecimalProgress progress) =>
        {
            await operation();
            progress.Report(1f);
        }, operationName, 1, allowFailure)
    {
    }

    public BootstrappingOperation(BootstrappingOperationPhase phase, Func<FrameTask> operation, string operationName, float operationWeight, bool allowFailure)
        : this(phase, async Task (DecimalProgress progress) =>
        {
            await operation();
            progress.Report(1f);
        }, operationName, operationWeight, allowFailure)
    {
    }

    /// <summary>A step without weight. When it throws, <see cref="Run"/> does.</summary>
    public BootstrappingOperation(BootstrappingOperationPhase phase, Action operation, string operationName, bool allowFailure)
        : this(phase, progress =>
        {
            operation();
            progress.Report(1f);
            return Task.CompletedTask;
        }, operationName, 0, allowFailure)
    {
    }

    /// <summary>A step whose <see cref="Operation"/> is set later.</summary>
    public BootstrappingOperation(BootstrappingOperationPhase phase, string operationName, float operationWeight, bool allowFailure)
    {
        Phase = phase;
        OperationName = operationName;
        OperationWeight = MathF.Max(operationWeight, 0);
        AllowFailure = allowFailure;
    }

    public BootstrappingOperationPhase Phase { get; set; }

    public string OperationName { get; set; }

    /// <summary>When true, a request error in this operation doesn't stop the bootstrap.</summary>
    public bool AllowFailure { get; set; }

    /// <summary>The share in the overall progress.</summary>
    public float OperationWeight { get; set; }

    public DecimalProgress OperationProgress { get; set; } = new();

    /// <summary>Null until the operation is started.</summary>
    public Task? RunningTask { get; set; }

    public Func<DecimalProgress, Task> Operation { get; set; } = null!;

    /// <summary>Starts it, unless it was started before.</summary>
    public void Run() => RunningTask ??= Operation(OperationProgress);
}
