/*
 * Pairs a quest task with its reward; either can be null.
 */
namespace OskelShared.Package.Simulation;

public class QuestTaskEntry
{
    public QuestTask? Task;
    [EternalPlayerContext] public BaseReward? Reward;
}
