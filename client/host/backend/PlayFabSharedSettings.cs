namespace Trailvex.Client.Host;

/// <summary>One of the game's backends.</summary>
public class PlayFabSharedSettings
{
    public string TitleId = "";
}
