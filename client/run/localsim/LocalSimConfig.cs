namespace Trailvex.Client.Run;

/// <summary>Who takes part in a run that is simulated on the phone, and how long it lasts.</summary>
public partial class LocalSimConfig : Asset, IAuthoredCheck
{
    public ScheduledRunType Type = ScheduledRunType.BATTLE;

    /// <summary>Unused: the battle sends its status once a tick.</summary>
    public float BroadcastUpdateRate;

    /// <summary>Puts the others into the team before the lobby begins; otherwise they join it one by one.</summary>
    public bool AddRemotePlayersOnStart;

    /// <summary>In seconds.</summary>
    public int LobbyTime;

    /// <summary>In minutes.</summary>
    public int RunLength;

    /// <summary>Shows <see cref="TeamHealth"/> as the team's full health.</summary>
    public bool OverrideTeamHealth;
    public int TeamHealth = 100;

    public Player? LocalPlayer;

    /// <summary>In the order of their joining.</summary>
    public Player?[] RemotePlayers = [];

    public async FrameTask LoadCachedAssetReferencesAsync()
    {
        foreach (var player in Everybody)
            await player.LoadCachedAssetReferencesAsync();
    }

    public async FrameTask ReleaseCachedAssetReferencesAsync()
    {
        foreach (var player in Everybody)
            await player.ReleaseCachedAssetReferencesAsync();
    }

    public IEnumerable<string> Check()
    {
        if (RunLength < 1)
            yield return "The run would end at once.";
        if (LocalPlayer == null)
            yield return "Nobody plays here: the local player is missing.";
    }

    private IEnumerable<Player> Everybody => new[] { LocalPlayer }.Concat(RemotePlayers).OfType<Player>();
}
