namespace Trailvex.Client.Utility;

/// <summary>A scene object, a component or an asset.</summary>
public class ConfiguredAnyActionEngineObjectParam : BaseConfiguredAnyActionParam<EngineObject>
{
    public EngineObject? Value;
    public string nameOfObjectType = "";

    private Type? parameterType;

    /// <summary>Null when <see cref="nameOfObjectType"/> can't be resolved.</summary>
    public Type? EngineObjectType
    {
        get
        {
            parameterType ??= AnyActionBase.ResolveTypeFromAssemblyQualifiedName(nameOfObjectType);
            return parameterType == AnyActionBase.InvalidType ? null : parameterType;
        }
        set
        {
            parameterType = value ?? typeof(EngineObject);
            nameOfObjectType = parameterType.AssemblyQualifiedName!;
        }
    }

    /// <summary>An unknown type counts as any object, from then on.</summary>
    public override Type ParameterType => EngineObjectType ?? (EngineObjectType = typeof(EngineObject));

    public override FrameTask<object?> GetParameterAsync(object? provided) => FrameTask<object?>.FromResult(Value);
}
