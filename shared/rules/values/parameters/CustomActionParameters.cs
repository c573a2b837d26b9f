using System.Collections.Concurrent;

namespace OskelShared.Package.Rules;

/// <summary>
/// The named parameters of the custom action that a live event is running. Actions may run others: only
/// the innermost one's parameters can be read.
/// </summary>
public static class CustomActionParameters
{
    private static readonly AsyncLocal<ConcurrentStack<ActionParametersInfo>?> customParametersStack = new(OnStackReplaced);
    private static readonly SimpleObjectPool<ActionParametersInfo> ParameterInfosPool = SimpleObjectPool.Create<ActionParametersInfo>();
    private static readonly SimpleObjectPool<ConcurrentStack<ActionParametersInfo>> ParameterStacksPool =
        SimpleObjectPool.Create<ConcurrentStack<ActionParametersInfo>>();

    /// <summary>Call it in the async flow that fires the action's triggers: set in an awaited helper, the parameters would not flow back.</summary>
    public static void StackParameters((string Name, IConcreteValue? Value)[] parameters)
    {
        var set = ParameterInfosPool.Get();
        foreach (var (name, value) in parameters)
            set[name] = value;
        (customParametersStack.Value ??= ParameterStacksPool.Get()).Push(set);
    }

    public static void UnstackParameters()
    {
        if (customParametersStack.Value is { } stack)
            Unstack(stack);
    }

    /// <summary>The innermost action's parameter, or null.</summary>
    public static IConcreteValue? Get(string? paramName) =>
        paramName != null && customParametersStack.Value is { } stack && stack.TryPeek(out var set) ? set[paramName] : null;

    private static bool Unstack(ConcurrentStack<ActionParametersInfo> stack)
    {
        if (!stack.TryPop(out var set))
            return false;

        set.Reset();
        ParameterInfosPool.Return(set);
        return true;
    }

    private static void OnStackReplaced(AsyncLocalValueChangedArgs<ConcurrentStack<ActionParametersInfo>?> change)
    {
        if (change is not { ThreadContextChanged: false, PreviousValue: { } replaced } || replaced == change.CurrentValue)
            return;

        while (Unstack(replaced))
        { }
        ParameterStacksPool.Return(replaced);
    }

    /// <summary>The parameters of one action.</summary>
    public sealed class ActionParametersInfo
    {
        private readonly Dictionary<string, IConcreteValue> ParameterValues = [];

        /// <summary>Setting null is ignored.</summary>
        public IConcreteValue? this[string name]
        {
            get => ParameterValues.GetValueOrDefault(name);
            set
            {
                if (value != null)
                    ParameterValues[name] = value;
            }
        }

        public void Reset() => ParameterValues.Clear();
    }
}
