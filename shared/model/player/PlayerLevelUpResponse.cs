/*
 * Extends the run rewards response with the level and experience after a level-up and the mission
 * areas it unlocked.
 */
using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Model.Player;

/// <summary>The player's new level and its rewards.</summary>
public class PlayerLevelUpResponse : BaseRunRewardsResponse
{
    public int NewPlayerLevel { get; set; }
    public int NewPlayerExp { get; set; }

    /// <summary>
    /// Null is replaced by an empty list on the next read.
    /// </summary>
    [AllowNull]
    public List<string> UnlockedMissionAreaIds { get => field ??= []; set; }
}
