namespace OskelShared.Package.Rules;

/// <summary>Whether the player runs at a pace. Always true for bots, which take the pace from the skill's metadata.</summary>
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
        var player = (IPlayerContext)ContextOwners.CharacterOf(context)!;
        Tracelog.Current.AddDecisionExplanation(decisionId, "Expected pace {ExpectedPace} and actual pace {ActualPace}", ExpectedPace, player.CurrentRunPace);
        return player.CurrentRunPace == ExpectedPace;
    }
}
