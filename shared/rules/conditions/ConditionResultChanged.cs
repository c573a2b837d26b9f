namespace OskelShared.Package.Rules;

/// <summary>
/// True when another condition's result has changed since the last test. The last result is stored on this content object, so all contexts share it.
/// </summary>
public sealed class ConditionResultChanged : Condition,
    ITestedIn<SkillContext>,
    IVantleMetadataProvider<SkillContext, SkillMetadata>,
    ITestedIn<ObjectiveContext>,
    ITestedIn<ICharacterContext>,
    ITestedIn<ISkillEffectContext>,
    ITestedIn<IGameContext>
{
    private static readonly string[] explanations =
    [
        .. from direction in Enum.GetValues<ChangeDirection>()
           from last in new[] { false, true }
           from current in new[] { false, true }
           select $"{direction} Result went from {last} to {current}",
    ];

    private readonly ScopedHolder<bool> lastState = new(false);

    [DynamicContext] public ICondition? IfCondition;
    public ChangeDirection ChangedToo;

    /// <summary>Not used: the first test always compares with false.</summary>
    public bool StartingState;

    public void GatherMetadata(SkillContext skillCtx, SkillMetadata metadata) => skillCtx.GatherMetadataFrom(IfCondition, metadata);

    protected internal override bool Test<C>(C context, int decisionId)
    {
        var current = IfCondition.TestIn(context, decisionId);
        var last = lastState.Value;
        lastState.Value = current;
        if (!Enum.IsDefined(ChangedToo))
            return false;
        Tracelog.Current.AddDecisionExplanation(decisionId, explanations[(int)ChangedToo * 4 + (last ? 2 : 0) + (current ? 1 : 0)]);
        return last != current && current == (ChangedToo == ChangeDirection.FalseToTrue);
    }
}
