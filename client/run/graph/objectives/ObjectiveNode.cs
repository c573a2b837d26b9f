using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>Triggers the graph at one moment of every objective of a kind, enabled or not.</summary>
public abstract class ObjectiveNode<T>(ObjectiveMoment moment) : StarterNode where T : BaseObjectiveDetail
{
    [Output, NotAuthored] public EmptyIO? Output;

    /// <summary>The objective's name.</summary>
    [Output, NotAuthored] public string? AssetName;

    /// <summary>The last message that triggered the node.</summary>
    protected T? lastUpdate;

    /// <summary>The channel's event for this kind of objective.</summary>
    protected abstract ref DistinctSubscriberActionEvent<T> Updates { get; }

    public override void Initialize()
    {
        base.Initialize();
        Updates += OnUpdate;
    }

    public override void Dispose()
    {
        base.Dispose();
        Updates -= OnUpdate;
    }

    protected override object? ValueOf(NodePort port) => port.Name == nameof(AssetName) ? lastUpdate!.BaseObjective!.Name : base.ValueOf(port);

    private void OnUpdate(T detail)
    {
        if (MomentOf(detail) != moment)
            return;
        lastUpdate = detail;
        SendSignal(nameof(Output));
    }

    private static ObjectiveMoment MomentOf(T detail) => detail.IsCompleted || detail.IsFailed ? ObjectiveMoment.Over
        : detail.State == ObjectiveState.InProgress ? ObjectiveMoment.Running
        : ObjectiveMoment.Announced;
}
