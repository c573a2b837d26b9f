namespace Trailvex.Client.Utility;

public static class ConsoleExt
{
    /// <summary>Lists each method in the developers' console as "group: MethodName".</summary>
    public static void AddActions(this IConsole console, object owner, string group, params Action[] methods)
    {
        foreach (var method in methods)
            console.AddAction(owner, $"{group}: {method.Method.Name}", method);
    }

    /// <summary>The same for asynchronous methods, which are started and not awaited.</summary>
    public static void AddActions(this IConsole console, object owner, string group, params Func<FrameTask>[] methods)
    {
        foreach (var method in methods)
            console.AddAction(owner, $"{group}: {method.Method.Name}", () => method().Forget());
    }
}
