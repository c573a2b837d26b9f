/*
 * Checks the messages that triggers send to players about objectives, skill effects, collected
 * items and progress. Each test builds a context, fires a message trigger in it and inspects the
 * list of messages kept by the test player. Besides the content, the tests pin down who receives a
 * message: everybody, the runner alone or no player at all.
 */
namespace OskelShared.Tests;

public class MessageTriggerTests : BattleTest
{
    /// <summary>
    /// The same trigger serves scored and story objectives through separate interfaces, so callers
    /// cast it to the one that fits their context.
    /// </summary>
    private readonly SendObjectiveStatusMessage report = new() { MissionPoints = Int(3) };

    [Fact]
    public void An_enemy_objective_tells_how_its_enemy_stands()
    {
        var objective = new EnemyObjective { Id = "fight", TimeWindow = TimeSpan.FromSeconds(9) }.CreateNewContext(Team, TimeSpan.Zero);
        Team.AddObjective(objective);
        // No enemy has joined yet, and the message is still sent, with zeros in place of the
        // enemy's figures.
        Assert.Equal((0, 0, 0), Describe(Report()));

        var enemy = AddEnemy(200);
        Assert.Equal((200, 200, 0), Describe(Report()));  // an enemy without gear
        enemy.Equipment.Add(new Gear().CreateNewContext(enemy, 4));
        enemy.Health = 150;
        var status = Report();

        Assert.Equal((150, 200, 4), Describe(status));
        Assert.Equal(("fight", 3), (status.ObjectiveID, ((IntValue)status.MissionPointsValue!).Value));
        // A value that was not configured arrives as the shared null value and not as a null
        // reference.
        Assert.Same(NullValue.Instance, status.EnemyExplodedValue);

        EnemyObjectiveDetail Report()
        {
            ((ITrigger<ObjectiveContext>)report).Fire((ObjectiveContext)objective);
            // Messages pile up over the test, so the report just sent is the last one.
            return Assert.IsType<EnemyObjectiveDetail>(Player.Messages[^1]);
        }

        static (float, float, int) Describe(EnemyObjectiveDetail detail) => (detail.Health, detail.StartingHealth, detail.EnemyGearLevel);
    }

    [Fact]
    public void An_enemy_tells_who_touched_it_last()
    {
        var enemy = AddEnemy();

        Assert.Equal(EnemyObjectiveDetail.InteractedWith.None, By(null));
        Assert.Equal(EnemyObjectiveDetail.InteractedWith.Self, By(enemy));
        Assert.Equal(EnemyObjectiveDetail.InteractedWith.Enemy, By(AddEnemy()));
        // A player and the player's team both count as Player. Another enemy is told apart from
        // the enemy itself, and a context that is none of these counts as None, like null.
        Assert.Equal(EnemyObjectiveDetail.InteractedWith.Player, By(Player));
        Assert.Equal(EnemyObjectiveDetail.InteractedWith.Player, By(Team));
        Assert.Equal(EnemyObjectiveDetail.InteractedWith.None, By(new GenericCharacterContext()));

        EnemyObjectiveDetail.InteractedWith By(ICharacterContext? character)
        {
            enemy.LastInteractedCharacter = character;
            return SendObjectiveStatusMessage.GetLastInteractedCharacter(enemy);
        }
    }

    [Fact]
    public void Each_kind_of_objective_has_its_own_message_and_a_plain_one_none()
    {
        // The query is lazy: each objective is created and reported only when the assertion walks
        // through the results.
        var sent = new BaseObjective[]
        {
            new IntroObjective(), new OutroObjective(), new ExpositionObjective(), new CollectionObjective(), new SetBaselineObjective(), new Objective(),
        }.Select(objective =>
        {
            // Without clearing, messages of earlier objectives would remain, and SingleOrDefault
            // would throw on the second one.
            Player.Messages.Clear();
            // A story objective has a context of another type than a scored one, so the type
            // decides which interface of the trigger is fired.
            var context = objective.CreateNewContext(Team, TimeSpan.Zero);
            if (context is ObjectiveContext scored)
                ((ITrigger<ObjectiveContext>)report).Fire(scored);
            else
                ((ITrigger<ExpositionObjectiveContext>)report).Fire((ExpositionObjectiveContext)context);
            return Player.Messages.SingleOrDefault()?.GetType();
        });

        Assert.Equal(
            [
                typeof(IntroObjectiveDetail),
                typeof(OutroObjectiveDetail),
                typeof(ExpositionObjectiveDetail),
                typeof(CollectionObjectiveDetail),
                typeof(SetBaselineObjectiveDetail),
                null,
            ],
            sent);
    }

    [Fact]
    public void A_skill_tells_what_it_does_and_what_comes_next()
    {
        var next = new VariableDefinition { Id = "next" };
        // The next skill is looked up through this variable in the context of the skill's owner.
        // Only Ada has it set, so the enemy's message carries an empty next skill.
        Player.SetValue(next, new SkillValue(new Skill { Id = "roll" }));
        var skill = Equip(Player, new Skill { Id = "kick" });
        var effect = new CharacterHealthSkillEffect { Id = "gust" };

        Fire(skill, broadcast: true);
        var npc = AddEnemy();
        // A broadcast from an enemy reaches the player too, but with an empty title id, since its
        // owner is no player.
        Fire(new Skill { Id = "swoop" }.CreateNewContext(npc), broadcast: true);
        Fire(Equip(npc, new Skill { Id = "swoop" }), broadcast: false);  // sent only to the enemy

        var (ours, theirs) = ((SkillEffectAppliedDetail)Player.Messages[0], (SkillEffectAppliedDetail)Player.Messages[1]);
        Assert.Equal(("ada", "gear", "kick", "gust", "roll"), (ours.TitleId, ours.GearId, ours.SkillId, ours.EffectContext!.EffectId, ours.NextSkillId));
        Assert.Equal(("", "swoop", ""), (theirs.TitleId, theirs.SkillId, theirs.NextSkillId));
        // Two broadcasts make two messages; the third firing must not add one here.
        Assert.Equal(2, Player.Messages.Count);

        void Fire(SkillContext context, bool broadcast) =>
            ((ITrigger<SkillContext>)new SendSkillEffectAppliedDetailMessage { Effect = effect, NextSkill = next, Broadcast = broadcast }).Fire(context);
    }

    [Fact]
    public void Collecting_and_progress_are_told_to_the_one_who_runs()
    {
        var ben = new TestPlayer("ben");
        Join(ben);
        ben.ThreadSafeRunDistance.Value = 2;

        Fire(new CollectionItemEarnedDetailMessage(), ben);
        // The team is not a runner, so this firing sends nothing, and Ada ends up with Ben's
        // message alone.
        Fire(new CollectionItemEarnedDetailMessage(), Team);
        // Progress below zero is raised to 0, so -5 of 10 is reported as 0 of 10. Without
        // broadcast it goes to Ben only, as his second message after the one for the collected
        // item.
        Fire(new SendObjectiveCheckpointProgressMessage { Broadcast = false, ProgressAmountValue = Int(-5), ProgressMaxValue = Int(10) }, ben);

        Assert.Equal(("ben", 2), ((CollectionItemEarnedDetail)Assert.Single(Player.Messages)) is var earned ? (earned.TitleId, earned.RunDistance) : default);
        Assert.Equal((0, 10), ben.Messages[1] is ObjectiveCheckpointProgressDetail progress ? (progress.ProgressAmount, progress.ProgressMax) : default);

        static void Fire(ITrigger<ICharacterContext> trigger, ICharacterContext character) => trigger.Fire(character);
    }
}
