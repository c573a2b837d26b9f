/*
 * Builds a status message that fits the kind of objective and sends it to the owner or the whole
 * battle. Fire lets CreateDetail choose the message class, fills in the common fields, and passes
 * it to SendMessage, where Broadcast decides who receives it. Enemy objectives are described from
 * the first INpcContext found in the owner's game.
 */
namespace OskelShared.Package.Rules;

/// <summary>Sends an objective's status. Plain scored objectives send nothing.</summary>
public class SendObjectiveStatusMessage : SendMessageTrigger, IFiredIn<ObjectiveContext>, IFiredIn<ExpositionObjectiveContext>
{
    protected internal override void Fire<C>(C context)
    {
        var objective = (IObjectiveContext)context;
        // Checked before MissionPoints and EnemyExploded are evaluated, so an objective without a
        // message causes no evaluation.
        if (CreateDetail(context) is not { } detail)
            return;
        detail.State = objective.ObjectiveState;
        detail.TotalElapsedTime = objective.TotalElapsedTime;
        detail.ObjectiveID = objective.TheObjectiveId;
        detail.MissionPointsValue = Provide(MissionPoints, context);
        detail.EnemyExplodedValue = Provide(EnemyExploded, context);
        SendMessage(objective.Owner, detail);
    }

    /// <summary>
    /// The outro and intro cases must stand before the not-null case, which covers them as well. A
    /// context whose TheObjective is null gets no message.
    /// </summary>
    private static BaseObjectiveDetail? CreateDetail(object context) => context switch
    {
        ObjectiveContext { TheObjective: EnemyObjective } enemy => DescribeEnemy(enemy.Owner!.GameContext?.FindFirst<INpcContext>()),
        ObjectiveContext { TheObjective: SetBaselineObjective } => new SetBaselineObjectiveDetail(),
        ObjectiveContext { TheObjective: CollectionObjective } => new CollectionObjectiveDetail(),
        ExpositionObjectiveContext { TheObjective: OutroObjective } outro =>
            new OutroObjectiveDetail { CompletedEnemyObjectives = (outro.Owner as ITeamContext)?.CompletedEnemyObjectives ?? 0 },
        ExpositionObjectiveContext { TheObjective: IntroObjective } => new IntroObjectiveDetail(),
        ExpositionObjectiveContext { TheObjective: not null } => new ExpositionObjectiveDetail(),
        _ => null,
    };

    /// <summary>
    /// Without an enemy the detail keeps its defaults, and an enemy with no equipment reports gear
    /// level 0.
    /// </summary>
    private static EnemyObjectiveDetail DescribeEnemy(INpcContext? enemy) => enemy is null ? new() : new()
    {
        Health = enemy.Health,
        StartingHealth = enemy.StartingHealth,
        EnemyGearLevel = enemy.Equipment is [var gear, ..] ? gear.Level : 0,
        LastInteractedCharacter = GetLastInteractedCharacter(enemy),
    };

    /// <summary>Who changed an enemy's health last: its own skill, another enemy, or the players' side.</summary>
    public static EnemyObjectiveDetail.InteractedWith GetLastInteractedCharacter(ICharacterContext? npc) => npc?.LastInteractedCharacter switch
    {
        IPlayerContext or ITeamContext => EnemyObjectiveDetail.InteractedWith.Player,
        INpcContext other => ReferenceEquals(other, npc) ? EnemyObjectiveDetail.InteractedWith.Self : EnemyObjectiveDetail.InteractedWith.Enemy,
        _ => EnemyObjectiveDetail.InteractedWith.None,
    };

    /// <summary>
    /// An unset value and a null result both become NullValue.Instance, so the two message fields
    /// filled from here aren't null.
    /// </summary>
    private static IValue Provide<C>(IValue? value, C context) => value?.ProvideIn(context) ?? NullValue.Instance;
}
