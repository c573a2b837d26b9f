using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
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
