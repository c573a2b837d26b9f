namespace Trailvex.Client.Utility;

/// <summary>One parameter of an action, and where its value comes from.</summary>
public class AnyActionParamEntry : IAuthoredCheck
{
    public EntryType entryType;
    public BaseConfiguredAnyActionParam? configuredParam;
    public AnyActionParamGetter? getterParam;

    public enum EntryType
    {
        /// <summary>A constant authored with the action.</summary>
        Configured = 0,

        /// <summary>Fetched when the action runs.</summary>
        DynamicGetter = 1,

        /// <summary>Handed over by whoever runs the action.</summary>
        ProvidedValue = 2,
    }

    /// <summary>The choices for an action that is handed no value.</summary>
    public enum EntryType_NoProvidedValue
    {
        Configured = EntryType.Configured,
        DynamicGetter = EntryType.DynamicGetter,
    }

    /// <summary>The choices for a parameter whose type can't be authored as a constant.</summary>
    public enum EntryType_NoConfiguredValue
    {
        DynamicGetter = EntryType.DynamicGetter,
        ProvidedValue = EntryType.ProvidedValue,
    }

    /// <summary>A constant entry where the type allows one, otherwise a getter.</summary>
    public static AnyActionParamEntry CreateDefault(Type paramType)
    {
        var configured = BaseConfiguredAnyActionParam.CreateIfSupported(paramType);
        return new()
        {
            entryType = configured == null ? EntryType.DynamicGetter : EntryType.Configured,
            configuredParam = configured,
            getterParam = new(),
        };
    }

    public FrameTask<object?> GetParameterValueAsync(object? providedValue) => entryType switch
    {
        EntryType.Configured when configuredParam != null => configuredParam.GetParameterAsync(providedValue),
        EntryType.ProvidedValue => FrameTask<object?>.FromResult(providedValue),
        _ => getterParam!.GetParameterAsync(providedValue),
    };

    public Type GetParameterType(Type? providedValueType) => entryType switch
    {
        EntryType.Configured when configuredParam != null => configuredParam.ParameterType,
        EntryType.ProvidedValue => providedValueType ?? typeof(object),
        _ => getterParam?.ParameterType ?? typeof(object),
    };

    /// <summary>Whether it can feed a parameter of the required type. What a getter gives is only known when it runs.</summary>
    public bool IsThisParameterEntryValid(Type requiredType, Type? providedValueType) => entryType switch
    {
        EntryType.ProvidedValue => providedValueType != null && requiredType.IsAssignableFrom(providedValueType),
        EntryType.Configured => configuredParam != null && requiredType.IsAssignableFrom(configuredParam.ParameterType),
        EntryType.DynamicGetter => getterParam != null,
        _ => true,
    };

    public bool ValidateEntryType(EntryType et, out string? errorMessage, out MessageSeverity errorType)
    {
        errorMessage = et switch
        {
            EntryType.Configured when configuredParam == null =>
                $"Entry type cannot be {et} when parameter value cannot be directly specified in the inspector.",
            EntryType.Configured or EntryType.DynamicGetter or EntryType.ProvidedValue => null,
            _ => "Invalid entry type value specified.",
        };
        errorType = errorMessage == null ? MessageSeverity.None : MessageSeverity.Error;
        return errorMessage == null;
    }

    public IEnumerable<string> Check() => ValidateEntryType(entryType, out var problem, out _) ? [] : [problem!];
}
