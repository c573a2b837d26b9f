/*
 * Extends the shared player data with what a run needs: the nickname, the current and baseline
 * pace, and the distance covered.
 */
namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>A player of a run.</summary>
public class PlayerDetail : BasePlayerDetail
{
    public PlayerDetail()
    {
    }

    /// <summary>
    /// Sets identity, role and gear. Pace, BaselinePace and RunDistance keep their default values
    /// until they are set separately.
    /// </summary>
    public PlayerDetail(
        string? titleId,
        string? displayName,
        Nickname? nickname,
        string? roleId,
        string? gearId,
        int gearLevel,
        int gearExp,
        GearNftDetails? gearNftDetails)
        : base(titleId, displayName, roleId, gearId, gearLevel, gearExp, gearNftDetails) => Nickname = nickname;

    public RunPace Pace { get; set; }

    /// <summary>In kilometres per hour.</summary>
    public float BaselinePace { get; set; }
    public Nickname? Nickname { get; set; }

    /// <summary>In kilometres.</summary>
    public float RunDistance { get; set; }
}
