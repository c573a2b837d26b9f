namespace OskelShared.Tests;

/// <summary>A trigger that records each context that it is fired in.</summary>
public class Spy(string name = "", List<string>? log = null, Action<object>? onFire = null) : Trigger, IFiredInBattle
{
    public readonly List<object> Fired = [];

    protected internal override void Fire<C>(C context)
    {
        Fired.Add(context);
        log?.Add(name);
        onFire?.Invoke(context);
    }
}
