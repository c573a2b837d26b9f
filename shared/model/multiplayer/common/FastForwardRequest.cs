namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>Moves a match forward in time; a tool for developers.</summary>
public class FastForwardRequest : BaseServerCommand
{
    public TimeSpan TimeAmount { get; set; }
}
