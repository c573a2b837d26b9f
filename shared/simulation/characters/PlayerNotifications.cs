namespace OskelShared.Package.Simulation;

/// <summary>
/// Notifies players of their skills' effects. The event parameters are set in the notification's own async flow, so the calling frame never sees
/// them.
/// </summary>
internal static class PlayerNotifications
{
    public static async FrameTask SkillActivated(IPlayerContext player, SkillContext skill)
    {
        SetSkill(skill);
        await player.OnSkillActivated();
    }

    /// <summary>A gain of health counts as healing, a loss as damage dealt.</summary>
    public static async FrameTask HealthChanged(IPlayerContext player, SkillContext skill, float change)
    {
        SetSkill(skill);
        if (change > 0)
        {
            EventParameters.HealAmount = new FloatValue(change);
            await player.OnSkillHeal();
        }
        else if (change < 0)
        {
            EventParameters.DamageAmount = new FloatValue(-change);
            await player.OnSkillDealtDamage();
        }
    }

    public static async FrameTask DamageBlocked(IPlayerContext player, SkillContext skill, float amount)
    {
        SetSkill(skill);
        EventParameters.BlockAmount = new FloatValue(amount);
        await player.OnSkillBlockDamage();
    }

    /// <summary>Registers the notification as a task of the battle; without a battle, only its failure is logged.</summary>
    public static void Register(this IGameContext? game, FrameTask notification, string description)
    {
        if (game is null)
            notification.Forget();
        else
            game.RegisterTask(notification.AsTask(), description);
    }

    private static void SetSkill(SkillContext skill)
    {
        EventParameters.CurrentSkill = new SkillValue(skill.TheSkill);
        EventParameters.CurrentGear = new GearValue(skill.SkillGearContext?.TheGear);
    }
}
