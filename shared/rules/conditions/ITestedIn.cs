namespace OskelShared.Package.Rules;

/// <summary>Lets a <see cref="Condition"/> be tested against <typeparamref name="C"/>.</summary>
public interface ITestedIn<C> : ICondition<C> where C : class
{
    bool ICondition<C>.Test(C ctx, int decisionId) => ((Condition)this).Test(ctx, decisionId);

    FrameTask<bool> ICondition<C>.TestAsync(C ctx, int decisionId) => ((Condition)this).TestAsync(ctx, decisionId);
}

/// <summary>All twelve kinds of context.</summary>
public interface ITestedEverywhere :
    ITestedIn<SkillContext>,
    ITestedIn<ObjectiveContext>,
    ITestedIn<ExpositionObjectiveContext>,
    ITestedIn<ISkillEffectContext>,
    ITestedIn<ICharacterContext>,
    ITestedIn<IGameContext>,
    ITestedIn<IEternalPlayerContext>,
    ITestedIn<IEternalQuestTaskContext>,
    ITestedIn<IEternalGameEventContext>,
    ITestedIn<IEternalGameEventTaskContext>,
    ITestedIn<IMapBarricadeNodeContext>,
    ITestedIn<IMapStrongholdNodeContext>;
