using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

public abstract class CustomActionParameter
{
    public string ParameterName = "";
    public IValue? DefaultValue = new IntValue(0);

    protected virtual ISet<Type> AllowedParameterTypes => new HashSet<Type>();

    [JsonIgnore]
    public Type ParameterBaseType => DefaultValue switch
    {
        null => typeof(NullValue),
        INumericValue => typeof(INumericValue),
        _ => DefaultValue.GetType(),
    };

    public bool IsAllowedParameterType(out string errorMessage, out EditorMessageKind messageType)
    {
        errorMessage = "";
        messageType = EditorMessageKind.None;
        if (DefaultValue is null || AllowedParameterTypes.Contains(DefaultValue.GetType())) return true;

        errorMessage = "DefaultValue must be one of the following types:"
            + string.Concat(AllowedParameterTypes.Select(type => $"\n\t\u2022 {type.Name}"));
        messageType = EditorMessageKind.Error;
        return false;
    }
}
