/*
 * Checks which daily tasks the run summary reports, by comparing the task counts from before a run
 * with those fetched at its end. The constructor gives the backend the first counts before the
 * world opens; a test then puts new counts in their place and calls EndRun, which ends the run and
 * renews the events. The new answer has to be set before EndRun, which is where it is fetched.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;

namespace Trailvex.Client.Tests;

/// <summary>The daily task progress shown after a run.</summary>
public sealed class DailyTasksTests : IDisposable
{
    private readonly BattleStage battle;

    public DailyTasksTests() => battle = new(game => game.Backend.Answer("GetGameEvents", Events(2, 5, 1, 0)));

    public void Dispose() => battle.Dispose();

    [Fact]
    public void Only_daily_tasks_with_new_progress_reach_the_summary()
    {
        // Compared with 2, 5, 1 and 0, the first task rises from 2 to 4 of 5 and the third stays
        // at 1, so one change is left.
        battle.Game.Backend.Answer("GetGameEvents", Events(4, 6, 1, 3)); // the second was done before, the fourth is not shown
        EndRun();

        var changes = SceneObject.FindAny<RunSummaryPVC>(includeInactive: true)!.DailyTaskUpdateDetails;

        Assert.Equal([new("Task 0", 2, 4, 5)], changes);
    }

    [Fact]
    public void Yesterdays_tasks_are_not_compared_with_those_of_a_day_that_begins_during_the_run()
    {
        // The names and the event's content are the same as before, but the context ids differ.
        // Matched by name, Task 2 would seem to rise from 1 to 2.
        battle.Game.Backend.Answer("GetGameEvents", Events("tomorrow", 0, 1, 2));
        EndRun();

        Assert.Null(SceneObject.FindAny<RunSummaryPVC>(includeInactive: true)?.DailyTaskUpdateDetails);
    }

    /// <summary>The events are renewed while the screen of the run's end is shown.</summary>
    private void EndRun()
    {
        battle.Game.Run.EndRun(RunEndReason.Quit_Running);
        battle.Game.PlayUntil(() => battle.Game.Host.Texts().Contains("Home it is"));
        // Without ignoreCache the counts from before the run could be used again.
        battle.Game.Host.Run(EventsController.Instance.GetGameEvents(ignoreCache: true));
        battle.Game.Host.Step(frames: 4);
    }

    private static GetGameEventsResponse Events(params int[] points) => Events("today", points);

    private static GetGameEventsResponse Events(string day, params int[] points) => new()
    {
        GameEvents =
        [
            new()
            {
                ContextId = day, ContentId = Assets.Get<GameEvent>("events/LightsAlongTheRoad").Id,
                EndTimeUtc = Time.UtcNow.AddHours(9), DisappearTimeUtc = Time.UtcNow.AddHours(9),
                Tasks =
                [
                    .. points.Select((count, i) => new GameEventTaskDetail
                    {
                        ContextId = $"{day} {i}", Name = $"Task {i}", Points = count, TaskRewards = [new() { ScoreRequiredToClaim = 5 }],
                    }),
                ],
            },
        ],
    };
}
