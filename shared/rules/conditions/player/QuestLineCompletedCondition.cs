namespace OskelShared.Package.Rules;

/// <summary>Whether the player has finished all of the quest lines; false while the lookup is pending.</summary>
public sealed class QuestLineCompletedCondition : Condition, ITestedIn<IEternalPlayerContext>
{
    private static readonly AsyncLocal<List<IEternalQuestLineContext>?> OverridePlayerQuestLines = new();

    /// <summary>The quests the player should have completed for this to be true.</summary>
    [CollectionLength(MinCount = 1, AllowNull = false, AllowNullElements = false)]
    public List<QuestLine> CompletedQuestLines = [];

    /// <summary>Makes tests in this async flow use these quest lines instead of looking them up, until the result is disposed.</summary>
    public static IDisposable OverrideCurrentQuestLinesList(List<IEternalQuestLineContext>? questLines)
    {
        OverridePlayerQuestLines.Value = questLines;
        return OverridePlayerQuestLinesDisposable.Instance;
    }

    protected internal override bool Test<C>(C context, int decisionId)
    {
        var questLines = OverridePlayerQuestLines.Value
            ?? (ContextOwners.PlayerOf(context)!.GetQuestLineContexts(CompletedQuestLines).TryTake(out var found) ? found : []);
        var completed = questLines.Where(line => line.CurrentQuest == null).Select(line => line.TheQuestLine).ToHashSet();
        return CompletedQuestLines.TrueForAll(line => Explain(line, completed.Contains(line), decisionId));
    }

    private static bool Explain(QuestLine questLine, bool completed, int decisionId)
    {
        Tracelog.Current.AddDecisionExplanation(
            decisionId,
            completed
                ? "Player has completed the {QuestLineName} quest line (Id={QuestLineId})."
                : "Player has not completed the {QuestLineName} quest line (Id={QuestLineId}).",
            questLine.Title,
            questLine.Id);
        return completed;
    }

    private sealed class OverridePlayerQuestLinesDisposable : IDisposable
    {
        public static readonly OverridePlayerQuestLinesDisposable Instance = new();

        public void Dispose() => OverridePlayerQuestLines.Value = null;
    }
}
