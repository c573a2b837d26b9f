/*
 * Turns a run's totals and the player's present state into what the client is shown during and
 * after a run. Profile copies the totals from the run but reads rewards, level, quests, events and
 * map from the player, so those reflect the moment of the call. End takes its player values from
 * Profile, so both views agree. The run's MatchId must be set, because the rewards are looked up
 * by it.
 */
namespace Trailvex.Server;

/// <summary>A run and what it has changed, as its player is shown them.</summary>
internal static class RunView
{
    /// <summary>The player's rewards and progress so far.</summary>
    public static async FrameTask<BattlePlayerProfileDetails> Profile(ServerPlayer player, GetRunRewardsResponse run) => new()
    {
        MatchId = run.MatchId,
        TitlePlayerId = run.TitlePlayerId,
        ContentDefinitionId = run.ContentDefinitionId,
        MissionAreaId = run.MissionAreaId,
        Points = run.Points,
        PercentSuccess = run.PercentSuccess,
        EnemiesDefeated = run.EnemiesDefeated,
        PlayTime = run.PlayTime,
        TotalDistanceKm = run.TotalDistanceKm,
        AvgSpeedKmPerHr = run.AvgSpeedKmPerHr,
        MissionObjectives = run.MissionObjectives,
        Rewards = await player.GetRunRewardsForMatch(run.MatchId!),
        PlayerLevel = player.PlayerLevel,
        PlayerExp = player.PlayerExp,
        IncompleteQuestLines = IncompleteQuestLines(player),
        ActiveGameEvents = await EventView.Known(player),
        PlayerVariableValues = player.Variables.Values,
        CurrentSingleplayerMap = player.Map.Detail?.Content is null ? null : player.Map.View(),
    };

    /// <summary>
    /// Leaves out the level and experience that Profile also gathers.
    /// </summary>
    public static async FrameTask<GameEndDetail> End(ServerPlayer player, GetRunRewardsResponse run)
    {
        var profile = await Profile(player, run);
        return new(
            run.ContentDefinitionId, run.MissionAreaId, profile.Rewards, run.EnemiesDefeated, run.Points, run.PercentSuccess, run.PlayTime, run.TotalDistanceKm,
            run.AvgSpeedKmPerHr, run.MissionObjectives, profile.IncompleteQuestLines, profile.ActiveGameEvents, null, profile.PlayerVariableValues,
            profile.CurrentSingleplayerMap);
    }

    /// <summary>
    /// A line stays listed while at least one quest has an unclaimed reward, even if that quest is
    /// finished. A line without quests is left out.
    /// </summary>
    private static List<QuestLineDetail> IncompleteQuestLines(ServerPlayer player) =>
        [.. player.Quests.Lines.Select(line => line.Detail).Where(line => line.Quests.Exists(quest => !quest.RewardClaimed))];
}
