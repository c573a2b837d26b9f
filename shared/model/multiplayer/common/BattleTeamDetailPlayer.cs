using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>How a player of a battle stands.</summary>
public class BattleTeamDetailPlayer : BaseRunStatusDetailPlayer
{
    public RunPace Pace { get; set; }

    [AllowNull]
    public List<GearContext> Equipment { get => field ??= []; set; }
}
