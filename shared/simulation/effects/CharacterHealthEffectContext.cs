/*
 * Applies a skill's periodic heal or damage to the team or the NPC. Apply gathers elapsed time
 * until the interval is reached, changes the target's health, credits the difference to the skill
 * and records its owner on the target. Report then fires the effect's message and, for a player
 * owner, registers Notify with the game context.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

public class CharacterHealthEffectContext : EffectContext<CharacterHealthSkillEffect>, ISkillEffectContext
{
    private TimeSpan timeElapsed;

    /// <summary>For deserialisation.</summary>
    [JsonConstructor]
    private CharacterHealthEffectContext() { }

    public CharacterHealthEffectContext(SkillContext skillCtx, CharacterHealthSkillEffect effect) : base(effect) => SkillCtx = skillCtx;

    /// <summary>The amount of the latest application, negative when it took health.</summary>
    public float Amount { get; set; }
    public TimeSpan Interval { get; set; }
    [JsonIgnore] public SkillContext SkillCtx { get; private set; } = null!;

    /// <summary>Applies at most once a call, however much time has passed; the remainder carries over.</summary>
    public override void Apply(TimeSpan elapsedTime, IGameContext? gameContext)
    {
        if (gameContext is null)
            return;
        timeElapsed += elapsedTime;
        // Read anew in each call, so the interval can change while the effect runs; a negative
        // number of seconds counts as positive.
        Interval = Durations.FromSeconds(Math.Abs(Read(Effect!.SecondsIntervalValue).AsDouble()));
        if (timeElapsed < Interval)
            return;

        using var trace = Tracelog.Current.StartNewContext("CharacterHealthEffectContext");
        // With 2.5 s gathered and an interval of 1 s, 1.5 s stays, so the next call applies again
        // even if it adds no time.
        timeElapsed -= Interval;
        ICharacterContext? target = Effect.EffectTarget == CharacterHealthSkillEffect.Target.Team
            ? gameContext.FindFirst<ITeamContext>()
            : gameContext.FindFirst<INpcContext>();
        // The interval is already spent here, so a missing target costs this application.
        if (target is null)
        {
            Tracelog.Current.Log("No target found.");
            return;
        }

        var amount = Read(Effect.AmountValue).AsFloat();
        // Each type but Heal takes health: an amount of 5 becomes -5.
        Amount = Effect.EffectType == Simulation.Effect.Type.Heal ? amount : -amount;
        var before = target.Health;
        target.Health = before + Amount;
        // Read back so that the impact and the reports use the stored change; Amount keeps the
        // requested one.
        var after = target.Health;
        Tracelog.Current.Log(
            "Changing target character health from {InitialHealth} to {FinalHealth}. Health change of {HealthChange}.", before, after, after - before);
        SkillCtx.CountImpact(after - before);
        target.LastInteractedCharacter = SkillCtx.Owner;
        Report(target, after - before, gameContext);
    }

    private void Report(ICharacterContext target, float change, IGameContext gameContext)
    {
        Effect!.MessageWhenEffectApplied?.Fire(this);
        if (SkillCtx.Owner is IPlayerContext player)
            gameContext.Register(Notify(player, target, change), $"{player.TitleEntityId} {Effect.Name} Firing OnSkillHeal/DealtDamage Event For Player");
    }

    private async FrameTask Notify(IPlayerContext player, ICharacterContext target, float change)
    {
        // A heal that changed nothing still notifies, while damage that took no health is only
        // tracked below.
        if (change < 0 || Effect!.EffectType == Simulation.Effect.Type.Heal)
            await PlayerNotifications.HealthChanged(player, SkillCtx, change);
        Tracelog.Telemetry.TrackPlayerHealthEvent(player, change, target is ITeamContext || ReferenceEquals(target, player));
    }

    private INumericValue Read(IValue? value) => (INumericValue)value.ProvideIn(SkillCtx)!;
}
