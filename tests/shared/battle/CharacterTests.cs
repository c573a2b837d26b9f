/*
 * Checks characters, teams and the events attached to them, from creation to leaving the battle. A
 * definition creates a context, adding that context to the game or to a team brings it into play,
 * and later frames or health changes drive its events. `Spy` actions write to a shared log where
 * order matters and keep the contexts they were fired on.
 */
namespace OskelShared.Tests;

public class CharacterTests : BattleTest
{
    [Fact]
    public void Spawning_sets_health_variables_and_gear()
    {
        var variable = new VariableDefinition { Id = "mood", StartingValue = Int(1) };
        var empty = new VariableDefinition { Id = "empty", StartingValue = Int(1) };
        var definition = new EnemyNpc
        {
            Id = "moth",
            StartingHealth = new FloatValue(250),
            InitialVariablesList = [new(variable, Int(7)), new(empty, null)],
            EquipmentAndLevels =
            [
                new() { Gear = new Gear { Id = "claws", Skills = [new Skill { Id = "swoop" }] }, Level = Int(3) },
                new() { Gear = new Gear { Id = "wings" }, Level = Int(-2) },
            ],
        };
        var enemy = (EnemyNpcContext)definition.CreateNewContext(Game);
        // Creating the context does not apply the definition yet: the starting health is still 100
        // and the health 0. `AddCharacter` brings in the 250, the variables and the gear.
        Assert.Equal((100, 0), (enemy.StartingHealth, enemy.Health));

        Game.AddCharacter(enemy);

        Assert.Equal((250, 250), (enemy.StartingHealth, enemy.Health));
        Assert.Equal(7, ((IntValue)enemy.GetValue(variable)!).Value);
        // An entry without a value stores the null value, not the variable's starting value of 1.
        // Below, a level of -2 is raised to 1.
        Assert.Same(NullValue.Instance, enemy.GetValue(empty));
        Assert.Equal([("claws", 3), ("wings", 1)], enemy.Equipment.Select(gear => (gear.GearId!, gear.Level)));
        Assert.Same(enemy.Equipment[0], enemy.Equipment[0].Skills[0].SkillGearContext);
    }

    /// <summary>
    /// The starting health is 100 here, so 150 is cut to 100. With -5 the health stops at 0, and
    /// the character leaves the battle because it despawns on zero health.
    /// </summary>
    [Theory, InlineData(150, 100, true), InlineData(-5, 0, false), InlineData(40, 40, true)]
    public void Health_stays_between_zero_and_its_start(float set, float stored, bool inBattle)
    {
        var character = (CharacterContext)new GenericCharacter { DespawnOnZeroHealth = true }.CreateNewContext(Game);
        Game.AddCharacter(character);

        character.Health = set;

        Assert.Equal(stored, character.Health);
        Assert.Equal(inBattle, Game.Characters.Contains(character));
    }

    [Fact]
    public void An_enemy_knows_whether_it_attacks()
    {
        var swoop =
            new Skill { ActiveCondition = new Switch(), WarmUpTimeSecondsValue = Int(1), MaxTimeSecondsValue = Int(9), CooldownTimeSecondsValue = Int(1) };
        var enemy = AddEnemy(200, new GearWithLevel { Gear = new Gear { Skills = [swoop] } });

        // The first second is spent warming up, which counts as an active skill but not as an
        // attack.
        Frames(1);
        Assert.Equal((false, true), (enemy.Attacking, enemy.AnySkillsActive));
        Frames(1);

        Assert.Equal((true, true), (enemy.Attacking, enemy.AnySkillsActive));
    }

    [Fact]
    public void A_team_adds_up_its_members_and_passes_messages_on()
    {
        var ben = new TestPlayer("ben");
        Join(ben);
        Player.ThreadSafeRunDistance.Value = 1.5f;
        ben.ThreadSafeRunDistance.Value = 2;

        Game.BroadcastMessage(new CollectionItemEarnedDetail());
        Team.Dirty = ben.Dirty = true;
        // The second player was added to the team only, so the message and the reset have to
        // arrive by way of the team.
        Game.ResetDirty();

        Assert.Equal((200, 200, 3.5f), (Team.StartingHealth, Team.Health, Team.RunDistance));
        Assert.Single(Player.Messages);
        Assert.Single(ben.Messages);
        Assert.False(ben.Dirty);
    }

    [Fact]
    public void A_team_has_events_for_who_joins_and_who_leaves()
    {
        List<string> log = [];
        new CharacterJoinTeamEvent().AddEventAction(Team, new Spy("joined", log));
        new CharacterLeaveTeamEvent().AddEventAction(Team, new Spy("left", log));
        var ben = new TestPlayer("ben");

        Join(ben);
        Team.RemoveTeamMember(ben);
        // The second removal finds no such member and must not fire the event again.
        Team.RemoveTeamMember(ben);

        Assert.Equal(["joined", "left"], log);
        Assert.Null(ben.Owner);
    }

    [Fact]
    public void A_fallen_member_stays_in_the_team_and_rests()
    {
        var always = new Spy();
        var fallen = (CharacterContext)new GenericCharacter { DespawnOnZeroHealth = true }.CreateNewContext(Game);
        Team.AddTeamMember(fallen);
        new CharacteraAlwaysEvent().AddEventAction(fallen, always);
        Frames(1);

        // Outside a team this would take the character out of the battle. Here it stays a member,
        // and its always event does not fire in the next frame.
        fallen.Health = 0;
        Frames(1);

        Assert.Contains(fallen, Team.Members);
        Assert.Single(always.Fired);
    }

    [Fact]
    public void Configured_actions_run_in_order_on_the_context_of_their_subject()
    {
        List<string> log = [];
        Spy first = new("self", log), second = new("self again", log), third = new("game", log);
        var definition = new GenericCharacter { Id = "lamp" };
        // Set after construction because the entries refer to the definition's own `SelfSubject`.
        definition.ConfiguredEvents =
        [
            new()
            {
                Subject = definition.SelfSubject, Event = new OnCharacterSpawnEvent(),
                EventActions =
                [
                    new() { Subject = definition.SelfSubject, Action = first },
                    new() { Subject = definition.SelfSubject, Action = second },
                    new() { Subject = Subject.GameContext, Action = third },
                ],
            },
        ];

        var lamp = definition.CreateNewContext(Game);
        Game.AddCharacter(lamp);

        Assert.Equal(["self", "self again", "game"], log);
        Assert.Equal([lamp], first.Fired);
        Assert.Equal([Game], third.Fired);
    }

    [Fact]
    public void Actions_are_cut_into_runs_where_the_subject_changes()
    {
        Subject a = new() { Type = SubjectType.Self, Name = "a" }, b = new() { Type = SubjectType.Singleton, Name = "b" };
        var actions = new EventAndSubjectActions { EventActions = [.. new[] { a, a, b, a }.Select(subject => new SubjectAction { Subject = subject })] };

        // Only neighbours are grouped: a, a, b, a gives 2, 1, 1. Joining the last a to the first
        // two would run it before b.
        Assert.Equal([2, 1, 1], actions.GetEventActionsSplitBySubjectChange().Select(run => run.Count));
    }

    [Fact]
    public void Subjects_are_equal_by_name_and_identity_and_all_games_are_one()
    {
        Assert.True(Subject.GameContext == new Subject { Type = SubjectType.Game, Name = "Other" });
        // The types differ here, and the equal name is enough; between two subjects of type game,
        // even the name does not count.
        Assert.True(new Subject { Type = SubjectType.Self, Name = "Game Context" } == Subject.GameContext);
        Assert.True(new Subject { Name = null, Identity = null } == new Subject());
        Assert.False(new Subject { Identity = "x" } == new Subject());
    }

    [Fact]
    public void The_members_of_a_team_are_listed_before_it()
    {
        var enemy = AddEnemy();

        Assert.Equal([Player, Team, enemy], Game.FlatEnumerateCharacters());
    }
}
