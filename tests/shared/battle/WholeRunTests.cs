/*
 * Plays whole missions in a simulation and checks how they run, what they pay and how hard they
 * are. The tests go through the Run helper, which sets up content and a seeded random source,
 * plays the mission and returns the finished SimulatedRun. The assertions then work on its
 * statuses, objective log, messages and rewards. As the seed is fixed, a failure can be repeated,
 * but a change to the game's numbers or to the order of random draws can move the results out of
 * the expected ranges.
 */
namespace OskelShared.Tests;

public class WholeRunTests
{
    /// <summary>
    /// The cases come from the folder, so a new mission file is tested without a change here.
    /// Sorting keeps their order independent of the file system.
    /// </summary>
    public static TheoryData<string> Missions =>
        [.. Directory.GetFiles(Path.Combine(GameContent.Store.Folder, "missions")).Select(file => Path.GetFileNameWithoutExtension(file)!).Order()];

    [Fact]
    public void A_run_of_twenty_minutes_goes_from_the_intro_to_the_outro()
    {
        var run = Run(seed: 1);

        Assert.InRange(run.TotalTimeElapsed, TimeSpan.FromMinutes(20), TimeSpan.FromMinutes(24));
        Assert.IsType<IntroObjectiveDetail>(run.Player.Messages[0]);
        Assert.IsType<OutroObjectiveDetail>(run.Player.Messages[^1]);

        var wins = run.PlayerTeam.CompletedEnemyObjectives;
        // The log also holds objectives without an enemy. Those that count as fights are found by
        // the ids that the statuses showed as enemy objectives.
        var enemies = run.Statuses.Select(status => status.EnemyObjectiveId).ToHashSet();
        var log = run.GameContext.ObjectiveLog!.GetAllObjectiveLogs(chronologicalOrder: true);
        var fights = log.FindAll(entry => enemies.Contains(entry.ObjectiveId));
        Assert.InRange(wins, 7, 12);
        Assert.Equal(wins, fights.Count(entry => entry.Success));
        // A won fight is worth 500 to 710 points, while a lost one may bring anything from 0 up to
        // the same limit.
        Assert.All(fights, entry => Assert.InRange(entry.Points, entry.Success ? 500 : 0, 710));
        Assert.All(log, entry => Assert.Equal(3, entry.Participants.Count));

        Assert.Equal(3 * wins, run.Rewards["GaleSpark"]);
        // With 8 wins and a distance of 4.26 this is 240 + 80 + 42 = 362, as the part for the
        // distance is cut to a whole number.
        Assert.Equal(30 * wins + 80 + (int)(10 * run.Player.RunDistance), run.Rewards["experience"]);
        Assert.InRange(run.Rewards["Coins"], 10 * wins + 60, 25 * wins + 60);

        // Duplicates are dropped and the rest sorted by the order of the enum, so the list shows
        // which changes occur, not when. A change missing from it, such as Stopped to Active,
        // fails the test.
        Assert.Equal(
        [
            (SkillContext.State.Stopped, SkillContext.State.WarmUp),
            (SkillContext.State.WarmUp, SkillContext.State.Stopped),
            (SkillContext.State.WarmUp, SkillContext.State.Active),
            (SkillContext.State.Active, SkillContext.State.Cooldown),
            (SkillContext.State.Cooldown, SkillContext.State.Stopped),
        ], run.PlayersSkillPhases.Distinct().OrderBy(phase => phase.From).ThenBy(phase => phase.To));
    }

    [Fact]
    public void The_same_seed_gives_the_same_run()
    {
        var course = Course(Run(seed: 7));

        // The health values are compared exactly, so the slightest difference between the two runs
        // shows. The other seed proves that chance has a part in the course at all.
        Assert.Equal(course, Course(Run(seed: 7)));
        Assert.NotEqual(course, Course(Run(seed: 8)));

        static List<(float, float, string?)> Course(SimulatedRun run) =>
            run.Statuses.ConvertAll(status => (status.TeamHealth, status.EnemyHealth, status.EnemyObjectiveId));
    }

    [Theory, MemberData(nameof(Missions))]
    public void Every_mission_plays_to_its_end_at_any_level(string mission)
    {
        // The level serves as the seed too, so the two runs differ in both.
        foreach (var level in new[] { 1, 20 })
            Assert.True(Run(seed: level, mission, minutes: 8, level).OutroPlayed);
    }

    [Theory, InlineData(RunPace.Slow), InlineData(RunPace.Normal), InlineData(RunPace.Fast)]
    public void The_first_run_fights_within_a_minute_is_won_at_any_pace_and_tells_no_lesson_twice(RunPace pace)
    {
        var run = Run(seed: 1, "FirstLight", minutes: 4, first: pace, rest: pace);

        Assert.InRange(run.Statuses.First(status => status.EnemyObjectiveId != null).TimeElapsed.TotalSeconds, 0, 45);
        // Counts every logged objective, so one that is lost, or that is no fight, breaks the
        // equality.
        Assert.Equal(run.GameContext.ObjectiveLog!.GetAllObjectiveLogs(chronologicalOrder: false).Count, run.PlayerTeam.CompletedEnemyObjectives);
        Assert.Distinct(run.Player.Messages.OfType<ExpositionObjectiveDetail>().Select(story => (story.ObjectiveID, story.State)));
    }

    [Theory, InlineData(RunPace.Stopped, false), InlineData(RunPace.Slow, true), InlineData(RunPace.Normal, true)]
    public void A_gathering_needs_the_player_besides_the_bots(RunPace pace, bool succeeds)
    {
        var run = Run(seed: 1, first: pace, rest: pace);

        var seeds = GameContent.Store.Get<CollectionObjective>("objectives/GatherSeeds").Id;
        var gatherings = run.GameContext.ObjectiveLog!.GetAllObjectiveLogs(chronologicalOrder: true).FindAll(entry => entry.ObjectiveId == seeds);
        // Needed because Assert.All passes on an empty list.
        Assert.NotEmpty(gatherings);
        // Success and points must agree: a gathering that succeeds has at least 500 points, one
        // that fails has fewer.
        Assert.All(gatherings, gathering => Assert.Equal((succeeds, succeeds), (gathering.Success, gathering.Points >= 500)));
    }

    [Theory, InlineData(1), InlineData(5), InlineData(12), InlineData(20)]
    public void A_run_is_as_hard_as_planned_at_every_level(int level)
    {
        Assert.InRange(Wins(RunPace.Slow, RunPace.Slow), 4, 8);
        Assert.InRange(Wins(RunPace.Normal, RunPace.Normal), 8, 10);
        Assert.InRange(Wins(RunPace.Fast, RunPace.Normal), 9, 10);

        // Plays one run with the level as seed and returns its wins. Every run is also held to the
        // time limit, whatever the number of wins.
        int Wins(RunPace first, RunPace rest)
        {
            var run = Run(seed: level, gearLevel: level, first: first, rest: rest);
            Assert.True(run.TotalTimeElapsed < run.RunTime + TimeSpan.FromMinutes(5), "The client ends a run five minutes after its time by itself.");
            return run.PlayerTeam.CompletedEnemyObjectives;
        }
    }

    private static SimulatedRun Run(
        int seed, string mission = "UnderThePines", double minutes = 20, int gearLevel = 1, RunPace first = RunPace.Fast, RunPace rest = RunPace.Normal)
    {
        // The scope is left before the content is disposed, and both happen before the caller sees
        // the run. What the tests read from it must therefore work outside the scope.
        using var content = new TestContent();
        using (SharedScope.Enter(new SharedServices(content, new Random(seed))))
            return new SimulatedRun(mission, minutes, gearLevel).Play(first, rest);
    }
}
