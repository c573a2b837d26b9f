namespace OskelShared.Package.Rules;

/// <summary>
/// Whether the player runs at a pace; for an enemy's skill, whether any runner does. Always true for bots, which take the pace from the skill's
/// metadata.
/// </summary>
public sealed class PlayerPaceCondition : Condition, ICondition, ITestedIn<SkillContext>, IVantleMetadataProvider<SkillContext, SkillMetadata>
{
    public RunPace ExpectedPace;

    public bool BotTest(SkillContext skillCtx, int decisionId)
    {
        Tracelog.Current.AddDecisionExplanation(decisionId, "PlayerPaceCondition is always true for BotTest");
        return true;
    }

    /// <summary>Of several pace conditions the first one names the skill's pace.</summary>
    public void GatherMetadata(SkillContext skillCtx, SkillMetadata metadata)
    {
        if (metadata.ActivationPace == RunPace.Stopped)
            metadata.ActivationPace = ExpectedPace;
    }

    protected internal override bool Test<C>(C context, int decisionId)
    {
        var owner = ContextOwners.CharacterOf(context)!;
        if (owner is INpcContext)
            return IsRunBySomeone(owner.GameContext, decisionId);

        var player = (IPlayerContext)owner;
        Tracelog.Current.AddDecisionExplanation(decisionId, "Expected pace {ExpectedPace} and actual pace {ActualPace}", ExpectedPace, player.CurrentRunPace);
        return player.CurrentRunPace == ExpectedPace;
    }

    private bool IsRunBySomeone(IGameContext? game, int decisionId)
    {
        var runners = game?.FindFirst<ITeamContext>()?.Members.OfType<IPlayerContext>() ?? [];
        var isRun = runners.Any(runner => runner.CurrentRunPace == ExpectedPace);
        Tracelog.Current.AddDecisionExplanation(decisionId, "Somebody runs at {ExpectedPace} pace: {Result}", ExpectedPace, isRun.ToString());
        return isRun;
    }
}
