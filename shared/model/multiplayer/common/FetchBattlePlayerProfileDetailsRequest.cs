namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>Asks a match server for the player's <see cref="BattlePlayerProfileDetails"/>.</summary>
public class FetchBattlePlayerProfileDetailsRequest : BaseServerCommand
{
    public static readonly FetchBattlePlayerProfileDetailsRequest Instance = new();
}
