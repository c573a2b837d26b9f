using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

/// <summary>A named value that is sent with a game event's custom action.</summary>
public abstract class CustomActionParameterInput
{
    public string ParameterName = "";

    public abstract IValue? ProvideParameterValue();

    /// <summary>An input for values like this one, still without a provider.</summary>
    public static CustomActionParameterInput Create(string parameterName, IValue? vantleValue)
    {
        var input = (CustomActionParameterInput)Activator.CreateInstance(GetInputTypeForVantleType(vantleValue))!;
        input.ParameterName = parameterName;
        return input;
    }

    public static Type GetInputTypeForVantleType(IValue? vantleValue) =>
        vantleValue?.GetType() is { } type && SerializableValueContainerTranslatorExtensions.EternalTranslatableValueTypes.Contains(type)
            ? typeof(CustomActionParameterInput<>).MakeGenericType(type)
            : throw new NotSupportedException("Vantle IValue type is not supported here.");
}
