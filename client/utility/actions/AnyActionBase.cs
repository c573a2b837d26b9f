using System.Reflection;
using static OskelShared.Package.Utils.TaskExtensions;

namespace Trailvex.Client.Utility;

/// <summary>
/// Names a method or a field in content or a layout, and what to pass to it. Type and member are looked up on first
/// use; the outcome is kept, also when there is none.
/// </summary>
public abstract class AnyActionBase
{
    /// <summary>Cached in place of a type that was not found.</summary>
    public static readonly Type InvalidType = typeof(InvalidNameOfType);

    /// <summary>Cached in place of a member that was not found.</summary>
    public static readonly MemberInfo InvalidMemberInfo = InvalidType.GetMethod(nameof(InvalidNameOfType.NameOfInvalidMemberInfo))!;

    /// <summary>For a static member, with the name of its assembly.</summary>
    public string? nameOfTypeThatContainsMethod;

    public SceneObject? sceneObjectInstance;

    /// <summary>Takes precedence over the scene object.</summary>
    public Component? componentInstance;

    /// <summary>Takes precedence over the component.</summary>
    public Asset? contentAssetInstance;

    public string? nameOfMemberToInvoke;

    /// <summary>In the order of the member's parameters.</summary>
    public List<AnyActionParamEntry> actionParameters = [];

    private Type? cachedTypeThatContainsMethod;
    private MemberInfo? cachedMemberToInvoke;

    public Type? TypeThatContainsMethod
    {
        get
        {
            cachedTypeThatContainsMethod ??= ResolveTypeFromConfiguration();
            return cachedTypeThatContainsMethod == InvalidType ? null : cachedTypeThatContainsMethod;
        }
    }

    public EngineObject? EngineObjectActionTarget =>
        contentAssetInstance.Exists() ? contentAssetInstance
        : componentInstance.Exists() ? componentInstance
        : sceneObjectInstance.Exists() ? sceneObjectInstance
        : null;

    public MemberInfo? MemberToInvoke
    {
        get
        {
            cachedMemberToInvoke ??= ResolveMemberInfoFromNameAndParameterCountOfMember();
            return cachedMemberToInvoke == InvalidMemberInfo ? null : cachedMemberToInvoke;
        }
    }

    /// <summary>Returns <see cref="InvalidType"/> for a name that can't be resolved.</summary>
    public static Type ResolveTypeFromAssemblyQualifiedName(string? assemblyQualifiedName)
    {
        try
        {
            return string.IsNullOrEmpty(assemblyQualifiedName) ? InvalidType : Type.GetType(assemblyQualifiedName) ?? InvalidType;
        }
        catch (Exception)
        {
            // A malformed name, or an assembly that can't be loaded.
            return InvalidType;
        }
    }

    public Type ResolveTypeFromConfiguration() => EngineObjectActionTarget?.GetType() ?? ResolveTypeFromAssemblyQualifiedName(nameOfTypeThatContainsMethod);

    /// <summary>The first public member of that name: overloads are not told apart.</summary>
    public MemberInfo ResolveMemberInfoFromNameAndParameterCountOfMember() =>
        TypeThatContainsMethod?.GetMembers().FirstOrDefault(member => member.Name == nameOfMemberToInvoke) ?? InvalidMemberInfo;

    /// <param name="providedValue">What the caller hands to the entries that ask for it.</param>
    public async FrameTask<object?[]> ResolveActionParametersAsync(object? providedValue)
    {
        var values = new object?[actionParameters.Count];
        for (var i = 0; i < values.Length; i++)
            values[i] = await actionParameters[i].GetParameterValueAsync(providedValue);
        return values;
    }

    /// <summary>The target of an instance member; null for a static one.</summary>
    protected EngineObject? TargetOf(MemberInfo member) =>
        member is MethodBase { IsStatic: true } or FieldInfo { IsStatic: true } or PropertyInfo { GetMethod.IsStatic: true } ? null
        : EngineObjectActionTarget
            ?? throw new TargetInvocationException($"Configured member '{member.Name}' is not static, but no target object is configured.", null);

    protected static FrameTask<object?> InvokeAsync(MemberInfo method, EngineObject? target, object?[] args) =>
        GetObjectResultAsync(((MethodInfo)method).Invoke(target, BindingFlags.DoNotWrapExceptions, null, args, null));

    private static class InvalidNameOfType
    {
        public static void NameOfInvalidMemberInfo() { }
    }
}
