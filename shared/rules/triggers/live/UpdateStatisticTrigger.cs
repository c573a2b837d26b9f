/*
 * Adds an evaluated amount to a statistic of persistent players. A context that has a character
 * takes the synchronous path, where a team is broken down into members and a battle player leads
 * to its EternalPlayerContext. Any other context is asked for its player directly, and only there
 * can the value be awaited. Both paths end in a method that checks the player with IsPresent,
 * evaluates StatisticValue and calls UpdateStatistic.
 */
namespace OskelShared.Package.Rules;

/// <summary>Adds to a statistic of the player or players that a context stands for.</summary>
public class UpdateStatisticTrigger : Trigger,
    IFiredIn<ISkillEffectContext>, IFiredIn<SkillContext>, IFiredIn<ObjectiveContext>, IFiredIn<ExpositionObjectiveContext>, IFiredIn<ICharacterContext>,
    IFiredIn<IEternalPlayerContext>, IFiredIn<IEternalQuestTaskContext>, IFiredIn<IEternalGameEventContext>, IFiredIn<IEternalGameEventTaskContext>
{
    /// <summary>The statistics that content may choose from.</summary>
    public static readonly List<BuiltInStatistic> AllowedStatisticTypes =
        [.. Enum.GetValues<BuiltInStatistic>().Where(statistic => statistic != BuiltInStatistic.None)];

    public BuiltInStatistic Statistic;

    /// <summary>Used when <see cref="Statistic"/> is <see cref="BuiltInStatistic.Custom"/>.</summary>
    public StatisticDefinition? CustomStatistic;
    [DynamicContext, NumericValue] public IValue? StatisticValue;

    protected internal override void Fire<C>(C context)
    {
        // A character takes precedence; without one the context's own player is used, which may be
        // null and is then only logged.
        if (ContextOwners.CharacterOf(context) is { } character)
            FireInternal(context, character);
        else
            FireInternal(context, ContextOwners.PlayerOf(context));
    }

    protected internal override FrameTask FireAsync<C>(C context)
    {
        // Only the path without a character awaits its value; a character's update has finished
        // when the completed task is returned.
        if (ContextOwners.CharacterOf(context) is null)
            return FireInternalAsync(context, ContextOwners.PlayerOf(context));
        Fire(context);
        return FrameTask.CompletedTask;
    }

    /// <summary>For a team, updates each member. The value is evaluated for each, against the original context.</summary>
    public void FireInternal<C>(C originalContext, ICharacterContext characterContext) where C : class
    {
        switch (characterContext)
        {
            case ITeamContext team:
                // Each member gets the full value, not a share: with a value of 5 and three
                // players, 15 is added in total. A player without a persistent context is logged
                // and the loop goes on.
                foreach (var member in team.Members)
                    FireInternal(originalContext, member);
                break;
            case IPlayerContext player:
                FireInternal(originalContext, player.EternalPlayerContext);
                break;
            default:
                Tracelog.Current.Log("UpdateStatisticTrigger Cannot update statistic for character of type: " + characterContext.GetType().Name);
                break;
        }
    }

    public void FireInternal<C>(C originalContext, IEternalPlayerContext? eternalPlayerContext) where C : class
    {
        // The value is evaluated only once the player is known to exist, so a missing player costs
        // a log line and no evaluation.
        if (IsPresent(eternalPlayerContext))
            UpdateStatistic(eternalPlayerContext!, ((INumericValue)StatisticValue.ProvideIn(originalContext)!).AsDouble());
    }

    public async FrameTask FireInternalAsync<C>(C originalContext, IEternalPlayerContext? eternalPlayerContext) where C : class
    {
        if (IsPresent(eternalPlayerContext))
            UpdateStatistic(eternalPlayerContext!, ((INumericValue)(await StatisticValue.ProvideInAsync(originalContext))!).AsDouble());
    }

    public void UpdateStatistic(IEternalPlayerContext eternalPlayerContext, double amount)
    {
        // CustomStatistic is read in this case alone, and must then be set.
        if (Statistic == BuiltInStatistic.Custom)
            eternalPlayerContext.AddStatistic(CustomStatistic!, amount);
        else
            eternalPlayerContext.AddStatistic(Statistic, amount);
    }

    private static bool IsPresent(IEternalPlayerContext? player)
    {
        if (player is null)
            Tracelog.Current.Log("UpdateStatisticTrigger Cannot update statistic. Eternal player context is null.");
        return player is not null;
    }
}
