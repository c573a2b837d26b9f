/*
 * Changes the health of the first team found in the battle and reports it when the source is a
 * player. TryFire does the change and returns false without a battle or a team, in which case Fire
 * stops. Otherwise Fire registers the report with the battle, or a completed task for any other
 * source, under a label made from the context.
 */
namespace OskelShared.Package.Rules;

/// <summary>Changes the health of the players' team.</summary>
public class ModifyTeamHealthTrigger : Trigger, IFiredByCharacters
{
    public enum Effect { Increase, Decrease, Set }

    /// <summary>Ignores direction and amount.</summary>
    public bool SetHealthFull;
    public Effect Direction = Effect.Set;

    /// <summary>An increase or decrease ignores its sign.</summary>
    [DynamicContext, NumericValue] public IValue? Amount;

    protected internal override void Fire<C>(C context)
    {
        var game = ContextOwners.GameOf(context);
        if (!TryFire(game, context, out var healthChange))
            return;
        var report = ContextOwners.CharacterOf(context) is IPlayerContext player
            ? HealthChangeReport.EmitHealthChangeEventAsync(player, ContextOwners.SkillOf(context), healthChange, self: true)
            : FrameTask.CompletedTask;
        game.Register(report, $"{NameOf(context)} {nameof(ModifyTeamHealthTrigger)} {healthChange}");
    }

    /// <summary>
    /// The out value is the signed change after clamping: at 95 of 100, an increase of 20 gives 5.
    /// It stays 0 when the result is false.
    /// </summary>
    private bool TryFire<C>(IGameContext? game, C context, out float healthChange)
    {
        healthChange = 0;
        if (game is null)
            return false;
        using var trace = Tracelog.Current.StartNewContext("ModifyTeamHealthTrigger", [new("Amount", Amount), new("SetHealthFull", SetHealthFull)]);
        if (game.FindFirst<ITeamContext>() is not { } team)
        {
            Tracelog.Current.Log("No team found to change health.");
            return false;
        }

        var before = team.Health;
        // With SetHealthFull on, Amount isn't resolved and may be left unset.
        team.Health = SetHealthFull ? team.StartingHealth : Math.Clamp(ResolveHealth(team, context), 0, team.StartingHealth);
        Tracelog.Current.Log("Team health was changed from {OldHealth} to {NewHealth}", before, team.Health);
        healthChange = team.Health - before;
        return true;
    }

    private float ResolveHealth<C>(ITeamContext team, C context)
    {
        // A value of another kind makes this cast throw before the health is written;
        // ModifyCharacterHealthTrigger counts it as 0 instead.
        var amount = ((INumericValue)Amount.ProvideIn(context)!).AsFloat();
        // At 50 health, a Decrease of 20 or of -20 gives 30. Set keeps the sign, and the caller's
        // clamp raises a negative amount to 0.
        return Direction switch
        {
            Effect.Increase => team.Health + Math.Abs(amount),
            Effect.Decrease => team.Health - Math.Abs(amount),
            _ => amount,
        };
    }

    /// <summary>
    /// The first matching kind wins. A null name becomes empty text in the label.
    /// </summary>
    private static string? NameOf(object context) => context switch
    {
        IObjectiveContext objective => objective.TheObjectiveName,
        SkillContext skill => skill.TheSkill?.Name,
        ISkillEffectContext effect => effect.BaseEffect?.Name,
        IPlayerContext player => player.TitleEntityId,
        _ => "Character",
    };
}
