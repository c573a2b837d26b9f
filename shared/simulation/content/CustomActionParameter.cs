/*
 * Declares a named parameter of a custom action, whose type follows from its default value.
 * Subclasses list the value types they accept, and Check reports a default outside that list as an
 * authoring problem.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

public abstract class CustomActionParameter : IAuthoredCheck
{
    public string ParameterName = "";
    public IValue? DefaultValue = new IntValue(0);

    /// <summary>
    /// Empty here, so without an override only a null default passes.
    /// </summary>
    protected virtual IReadOnlyCollection<Type> AllowedParameterTypes => [];

    /// <summary>
    /// Numeric types share one base type, so the initial IntValue(0) gives INumericValue; other
    /// values give their own exact type.
    /// </summary>
    [JsonIgnore]
    public Type ParameterBaseType => DefaultValue switch
    {
        null => typeof(NullValue),
        INumericValue => typeof(INumericValue),
        _ => DefaultValue.GetType(),
    };

    public bool IsAllowedParameterType(out string errorMessage, out MessageKind messageType)
    {
        errorMessage = "";
        messageType = MessageKind.None;
        // Compares exact types, so a class derived from an allowed type must be listed itself.
        // Null is accepted whatever the list holds.
        if (DefaultValue is null || AllowedParameterTypes.Contains(DefaultValue.GetType()))
            return true;

        errorMessage = "DefaultValue must be one of the following types:"
            + string.Concat(AllowedParameterTypes.Select(type => $"\n\t\u2022 {type.Name}"));
        messageType = MessageKind.Error;
        return false;
    }

    public IEnumerable<string> Check() => IsAllowedParameterType(out var problem, out _) ? [] : [problem];
}
