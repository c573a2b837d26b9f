namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>Obsolete: the baseline pace comes from the player's settings.</summary>
public class SetBaselineUpdate : BaseServerCommand
{
    public float Pace { get; set; }
}
