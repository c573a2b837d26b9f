using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>The status of one player of a battle.</summary>
public class BattleTeamDetailPlayer : BaseRunStatusDetailPlayer
{
    public RunPace Pace { get; set; }

    [AllowNull]
    public List<GearContext> Equipment { get => field ??= []; set; }
}
