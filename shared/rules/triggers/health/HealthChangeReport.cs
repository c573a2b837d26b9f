/*
 * Tracks a player's health change in telemetry, even a change of zero, and then sends a
 * notification only if a skill is given and the change isn't zero.
 */
namespace OskelShared.Package.Rules;

/// <summary>Reports a change of health caused by a trigger.</summary>
internal static class HealthChangeReport
{
    public static async FrameTask EmitHealthChangeEventAsync(IPlayerContext player, SkillContext? skill, float healthChange, bool self)
    {
        Tracelog.Telemetry.TrackPlayerHealthEvent(player, healthChange, self);
        if (skill is not null && healthChange != 0)
            await PlayerNotifications.HealthChanged(player, skill, healthChange);
    }
}
