/*
 * Checks the bots that run beside the players: the classic one with its endurance, the battle bot
 * that sprints for skills and the scripted one that its triggers steer. Classic bots are updated
 * directly with a time span, battle bots join the team through JoinBot and move with the battle's
 * frames. ReportLog adds up the distance that a bot reports, to compare with the pace it should
 * have run. Where a minimum and a maximum are set, they are equal, so that chance cannot change
 * the expected numbers.
 */
namespace OskelShared.Tests;

public class BotTests : BattleTest
{
    private readonly ReportLog reports = new();

    [Fact]
    public void A_classic_bot_waits_for_a_state_and_then_runs_its_pace()
    {
        var ai = new ClassicBotAIContext(new() { AiMinRunningPace = 10, AiMaxRunningPace = 10 });
        var bot = new RunBotSession(ai);

        // No state has been set yet, so these six minutes must cost neither distance nor
        // endurance. The next six, at 10 km/h, make 1 km.
        bot.Update(TimeSpan.FromMinutes(6));
        Assert.Equal((0, 100), (bot.RunDistance, ai.Endurance));
        ai.RunState = RunBotState.RUNNING;
        bot.Update(TimeSpan.FromMinutes(6));

        Assert.Equal(1, bot.RunDistance, 0.0001f);
    }

    [Fact]
    public void A_classic_bot_tires_stops_and_recovers()
    {
        var ai = new ClassicBotAIContext(new()
        {
            AiMinRunningPace = 5,
            AiMaxRunningPace = 5,
            AiMinEnduranceBurn = 1,
            AiMaxEnduranceBurn = 1,
            AiMinEnduranceRecovery = 2,
            AiMaxEnduranceRecovery = 2,
            AiEnduranceCriticalThreshold = 10,
            AiEnduranceChargeThreshold = 50,
        })
        { RunState = RunBotState.RUNNING };
        var bot = new RunBotSession(ai);

        bot.Update(TimeSpan.FromSeconds(10));
        Assert.Equal(60, ai.Endurance, 0.001f);  // four a second at 5 km/h
        // At four a second the remaining 60 last 15 seconds. The long step must end at 0 and not
        // below.
        bot.Update(TimeSpan.FromHours(1));
        Assert.Equal((0, RunBotState.STOPPED), (ai.Endurance, ai.RunState));
        // Recovery is two a second from 0: 24 seconds give 48, just short of the charge threshold
        // of 50, and one more second reaches it.
        bot.Update(TimeSpan.FromSeconds(24));
        Assert.Equal(RunBotState.STOPPED, ai.RunState);
        bot.Update(TimeSpan.FromSeconds(1));
        Assert.Equal(RunBotState.RUNNING, ai.RunState);
    }

    [Fact]
    public void Names_of_bots_take_turns()
    {
        var config = new BotsConfig { DisplayNames = ["Tobi", "Noor"] };

        // The config remembers whose turn it is, so the third call starts over with the first
        // name.
        Assert.Equal(["Tobi", "Noor", "Tobi"], new[] { config.NextDisplayName(), config.NextDisplayName(), config.NextDisplayName() });
    }

    [Theory, InlineData(0, 108), InlineData(3, 132), InlineData(99, 336)]
    public void A_bot_is_as_strong_as_its_gear(int level, int health)
    {
        var bot = new RunBotSession(new ClassicBotAIContext(new()));
        // Without gear a bot has a health of 0, unlike TestPlayer, which falls back to its base
        // health.
        Assert.Equal((0, 1), (bot.StartingHealth, bot.PlayerLevel));

        bot.Equipment = [GameContent.Store.Get<Gear>("gear/GaleCleats").CreateNewContext(bot, level)];
        Assert.Equal(health, bot.StartingHealth);
    }

    [Fact]
    public void A_battle_bot_sprints_for_a_skill_and_then_jogs_on()
    {
        var sprint = new Skill
        {
            Id = "sprint",
            ActiveCondition = new PlayerPaceCondition { ExpectedPace = RunPace.Fast },
            WarmUpTimeSecondsValue = Int(2),
            MaxTimeSecondsValue = Int(10),
            CooldownTimeSecondsValue = Int(60),
        };
        // The other skill has a weight of 0, which leaves the sprint as the only choice when the
        // first attempt comes after 10 seconds.
        var bot = JoinBot(new()
        {
            Proficiency = 100,
            Endurance = 50,
            AttemptInterval = 10,
            MinJogPace = 9,
            MaxJogPace = 9,
            MinSprintPace = 14.4f,
            MaxSprintPace = 14.4f,
            SkillWeights = [new() { SkillId = "sprint", Weight = 1 }, new() { SkillId = "other", Weight = 0 }],
        });
        Equip(bot, sprint);

        Frames(9);
        Assert.Equal(RunPace.Normal, bot.CurrentRunPace);
        Frames(1);
        Assert.Equal(RunPace.Fast, bot.CurrentRunPace);
        Frames(6);
        Assert.Equal(RunPace.Fast, bot.CurrentRunPace);
        // The sprint began in frame 10 and is held for 2 seconds of warm-up plus half of the 10
        // active ones, so frame 17 is the first to jog again.
        Frames(1);  // half the active time and the warm-up are over

        Assert.Equal(RunPace.Normal, bot.CurrentRunPace);
        // 9 km/h is 0.0025 km a second and 14.4 km/h is 0.004, so ten seconds of jogging and seven
        // of sprinting make 0.053 km.
        Assert.Equal(10 * 0.0025f + 7 * 0.004f, reports.Distance, 0.002f);
    }

    [Fact]
    public void A_battle_bot_without_weights_or_skill_never_sprints()
    {
        // With an attempt each second, 20 frames offer many chances to sprint, and only the weight
        // of 0 holds the bot back.
        var bot = JoinBot(new() { Proficiency = 100, AttemptInterval = 1, SkillWeights = [new() { SkillId = "sprint", Weight = 0 }] });
        Equip(bot, new Skill { Id = "sprint", ActiveCondition = new Switch() });

        Frames(20);

        Assert.Equal(RunPace.Normal, bot.CurrentRunPace);
    }

    [Fact]
    public void While_the_team_collects_a_battle_bot_keeps_its_own_pace()
    {
        var bot = JoinBot(new() { AttemptInterval = 10, CollectionPace = RunPace.Slow });

        // Both conditions stay false, so the objective is still open when the bot picks its pace.
        // The single frame ends long before the first attempt to sprint.
        Team.AddObjective(
            new CollectionObjective
            {
                Id = "seeds",
                TimeWindow =
                TimeSpan.FromMinutes(1),
                CompletionCondition = new Switch(false),
                FailureCondition = new Switch(false)
            }.CreateNewContext(Team, TimeSpan.Zero));
        Frames(1);

        Assert.Equal(RunPace.Slow, bot.CurrentRunPace);
    }

    [Fact]
    public void A_scripted_bot_is_steered_by_its_triggers()
    {
        var mood = new VariableDefinition { Id = "mood", StartingValue = Int(0) };
        var spy = new Spy();
        var personality = new AdvancedBotPersonality
        {
            InitialVariablesList = [new(mood, Int(5))],
            OnBotSpawnedTriggers = [new SetPaceAndSpeedOfBot { PaceValue = new RunPaceValue(RunPace.Normal), SpeedValue = new DoubleValue(9.66) }],
            OnBotChangedPaceTriggers = [spy],
        };
        var bot = new LocalAdvancedRunBotSession(personality, reports) { TitleEntityId = "wren" };
        Team.AddTeamMember(bot);
        // Overrides the 5 from the personality. The value must still be 6 after the bot is added
        // to the game below.
        bot.SetValue(mood, Int(6));

        // The spawn trigger has already set this pace, so the spy must have fired for that change
        // alone.
        bot.CurrentRunPace = RunPace.Normal;  // no change
        for (var i = 0; i < 36; i++)
            bot.Update(TimeSpan.FromSeconds(1));
        Game.AddCharacter(bot);

        // 9.66 minutes a mile is 10 km/h at 1.61 km to the mile, and 36 seconds of that are 0.1
        // km.
        Assert.Equal(0.1f, bot.RunDistance, 0.0001f);
        // The tolerance is just over the 0.0028 km that the bot runs in one second.
        Assert.Equal(bot.RunDistance, reports.Distance, 0.003f);
        Assert.Equal(6, ((IntValue)bot.GetValue(mood)!).Value);
        Assert.Single(spy.Fired);
    }

    /// <summary>
    /// 12 minutes a mile are 5 miles an hour, times 1.61 is 8.05 km/h. Zero and negative input must
    /// give a speed of 0 instead of a division by zero or a run backwards.
    /// </summary>
    [Theory, InlineData(12, 8.05), InlineData(0, 0), InlineData(-3, 0)]
    public void Speed_is_given_in_minutes_a_mile(double minutesPerMile, double kilometersPerHour)
    {
        var bot = new AdvancedRunBotSession(new());
        var steer = new SetPaceAndSpeedOfBot { PaceValue = new RunPaceValue(RunPace.Fast), SpeedValue = new DoubleValue(minutesPerMile) };

        steer.FireIn<ICharacterContext>(bot);
        // The player is no such bot, and firing the trigger on him must not throw.
        steer.FireIn<ICharacterContext>(Player);

        Assert.Equal((RunPace.Fast, kilometersPerHour), (bot.CurrentRunPace, Math.Round(bot.CurrentSpeedValue.Value, 3)));
    }

    /// <summary>
    /// The pace is set before the bot joins, so the tests start from a jog.
    /// </summary>
    private RunBotSession JoinBot(BotPersonality personality)
    {
        var bot = new RunBotSession(new LocalBattleBotAIContext(personality, reports)) { TitleEntityId = "bot", CurrentRunPace = RunPace.Normal };
        Team.AddTeamMember(bot);
        return bot;
    }

    private sealed class ReportLog : IBotRunReporter
    {
        public float Distance { get; private set; }

        /// <summary>
        /// A report holds either the new total or the distance since the last one: 0.1 and then
        /// 0.05 added give 0.15, while 0.05 as a total gives 0.05. The id is ignored, so one log
        /// suits one bot.
        /// </summary>
        public void UpdatePlayerPace(RunPace runPace, string titleEntityId, float distance, bool overwriteTotalDistance) =>
            Distance = overwriteTotalDistance ? distance : Distance + distance;
    }
}
