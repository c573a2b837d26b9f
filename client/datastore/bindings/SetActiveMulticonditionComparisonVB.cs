namespace Trailvex.Client.Datastore;

/// <summary>Shows its object while a condition on the global data store holds.</summary>
public class SetActiveMulticonditionComparisonVB : Component
{
    public Condition condition = null!;

    public bool Evaluate() => condition.Evaluate();

    public void Refresh() => SceneObject.SetActive(Evaluate());

    protected override void Awake()
    {
        condition.AddListeners(Refresh);
        Refresh();
    }

    protected override void OnDestroy() => condition.RemoveListeners(Refresh);
}
