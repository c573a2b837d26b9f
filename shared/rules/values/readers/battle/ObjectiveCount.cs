namespace OskelShared.Package.Rules;

/// <summary>Counts entries in a battle's log of ended objectives.</summary>
internal static class ObjectiveCount
{
    public static int Of(IGameContext game, Func<ObjectiveLog, bool> counts) =>
        game.ObjectiveLog?.GetAllObjectiveLogs(chronologicalOrder: false).Count(counts) ?? 0;

    public static bool IsAgainstEnemy(ObjectiveLog log) => SharedGameDataControllerProvider.Instance.Get<BaseObjective>(log.ObjectiveId) is EnemyObjective;

    /// <summary>The battle and a team count every success, a player only their own; any other character gives <see cref="NullValue"/>.</summary>
    public static IValue SuccessesOf(object context, Func<ObjectiveLog, bool> counts)
    {
        if (ContextOwners.GameOf(context) is not { } game)
            return NullValue.Instance;

        return ContextOwners.CharacterOf(context) switch
        {
            null or ITeamContext => new IntValue(Of(game, log => log.Success && counts(log))),
            IPlayerContext player => new IntValue(Of(game, log => log.Success && log.IsParticipant(player.TitleEntityId) && counts(log))),
            _ => NullValue.Instance,
        };
    }
}
