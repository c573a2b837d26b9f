using System.Reflection;
using static OskelShared.Package.Utils.TaskExtensions;

namespace Trailvex.Client.Utility;

/// <summary>Takes a parameter from a field, or from what a method returns.</summary>
public class AnyActionParamGetter : AnyActionBase
{
    /// <summary>As declared: for a method that returns a task, that of the task.</summary>
    public virtual Type ParameterType => MemberToInvoke switch
    {
        null => typeof(object),
        FieldInfo member => member.FieldType,
        var method => ((MethodInfo)method).ReturnType,
    };

    /// <summary>Null when there is no such member.</summary>
    public virtual async FrameTask<object?> GetParameterAsync(object? provided)
    {
        if (MemberToInvoke is not { } member)
            return null;
        var target = TargetOf(member);
        return member is FieldInfo field
            ? await GetObjectResultAsync(field.GetValue(target))
            : await InvokeAsync(member, target, await ResolveActionParametersAsync(provided));
    }
}
