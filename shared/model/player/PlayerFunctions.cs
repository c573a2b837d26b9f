namespace OskelShared.Package.Model.Player;

/// <summary>The cloud functions of a player's profile, settings and level.</summary>
public static class PlayerFunctions
{
    public static readonly CloudFunction<LookupPlayerProfileRequest, LookupPlayerProfileResponse> LookupPlayerProfile = new();
    public static readonly CloudFunction<UpdatePlayerProfileSettingsRequest, PlayerProfileSettingsDetail> UpdatePlayerSettings = new();
    public static readonly CloudFunction<NoRequest, PlayerLevelUpResponse> UpgradePlayerLevel = new();
}
