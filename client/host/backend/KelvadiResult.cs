using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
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
using Trailvex.Client.Utility;

namespace Trailvex.Client.Host;

/// <summary>A result, or why there is none.</summary>
public class KelvadiResult<T>
{
    public KelvadiResult(T? result, string? errorMessage)
    {
        Result = result;
        ErrorMessage = errorMessage;
    }

    public KelvadiResult(T? result, PlayFabError? error) : this(result, error?.ErrorMessage) => Error = error;

    public T? Result { get; }
    public string? ErrorMessage { get; }
    public PlayFabError? Error { get; }
    public bool HasError => !string.IsNullOrEmpty(ErrorMessage);
}
