/*
 * Plays the skills of gear meant for players in a small battle and compares the outcome with the
 * cards gathered from that gear. One test checks times and amounts at levels 1, 7 and 20, the
 * other checks that a skill can still be used near the end of 40 minutes. Each check builds its
 * own Fight, so health, cooldowns and uses do not carry over between cards. Fight starts and stops
 * a skill through the player's pace and advances the battle in frames of half a second.
 */
namespace OskelShared.Tests;

/// <summary>What the players' skills do in a battle, against the numbers that their cards show.</summary>
public sealed class SkillCardTests : IDisposable
{
    private readonly TestContent content = GameContent.Register();

    public void Dispose() => content.Dispose();

    [Fact]
    public void A_skill_does_what_its_card_says()
    {
        var uses = PlayerGear.SelectMany(gear =>
            new[] { 1, 7, 20 }.SelectMany(level => gear.GatherSkillsMetadatas(level).Select(card => (gear, level, card))));

        Assert.All(uses, use =>
        {
            var (gear, level, card) = use;
            var shown = new Use(Seconds(card.WarmupDuration), Seconds(card.MaxDuration), Seconds(card.CooldownDuration), Rounded(card.EffectAmount!.Value));

            Assert.Equal(shown, new Fight(gear, level).Use(card));
        });
    }

    [Fact]
    public void No_skill_is_used_up_within_a_mission()
    {
        foreach (var gear in PlayerGear)
            foreach (var card in gear.GatherSkillsMetadatas(1))
                Assert.InRange(new Fight(gear, 1).FindLastUse(card, minutes: 40), 39.5, 40);
    }

    private IEnumerable<Gear> PlayerGear => content.GetAllOfType<Gear>().Where(gear => !gear.IsForNPC);

    /// <summary>
    /// Cuts off fractions and reads null as 0, which agrees with the active time that Fight.Use
    /// returns for an unlimited skill.
    /// </summary>
    private static int Seconds(TimeSpan? time) => (int)(time?.TotalSeconds ?? 0);
    private static float Rounded(float amount) => MathF.Round(amount, 2);

    /// <summary>Times in seconds; an unlimited skill has no active time.</summary>
    /// <param name="Amount">Health taken or given by one application, or the share of a blow that passes a guard.</param>
    private sealed record Use(double WarmUp, double Active, double Cooldown, float Amount);

    private sealed class Fight : BattleTest
    {
        private const double TickSeconds = 0.5;
        private const int TicksOfUnlimitedUse = 100;

        private readonly EnemyNpcContext enemy;

        public Fight(Gear gear, int level)
        {
            Player.Equipment.Add(gear.CreateNewContext(Player, level));
            enemy = AddEnemy(5_000);
        }

        public Use Use(SkillMetadata card)
        {
            Player.CurrentRunPace = card.ActivationPace;
            var skill = Find(card);
            var seconds = new Dictionary<SkillContext.State, double>();
            float? amount = null;
            // The state is read before the frame runs, so a tick counts for the state in which it
            // began: four ticks begun in WarmUp make 2 seconds. Stopped ends the loop except at
            // tick 0, when the skill has yet to start. The limit of 200 ticks is 100 seconds.
            for (var tick = 0; tick < 200 && skill.CurrentState is var state && !(state == SkillContext.State.Stopped && tick > 0); tick++)
            {
                // Without a time limit the skill ends only when its pace is lost, so the player
                // stops after 50 seconds.
                if (card.MaxDuration is null && tick == TicksOfUnlimitedUse)
                    Player.CurrentRunPace = RunPace.Stopped;
                // Half health leaves room for a heal to show.
                Team.Health = Team.StartingHealth / 2;
                var (team, raider) = (Team.Health, enemy.Health);
                Frames(1, TickSeconds);
                seconds[state] = seconds.GetValueOrDefault(state) + TickSeconds;
                // A guard changes no health by itself, so it is probed with a blow. In both
                // branches the first measurement stands.
                if (card.SkillType == PlayerRole.Defender && skill.CurrentState == SkillContext.State.Active)
                    amount ??= Passed();
                else if (card.SkillType != PlayerRole.Defender && (Team.Health, enemy.Health) != (team, raider))
                    amount ??= Math.Max(Team.Health - team, raider - enemy.Health);
            }

            // A skill that never warmed up or became active throws here, while a missing cooldown
            // counts as 0.
            return new(
                seconds[SkillContext.State.WarmUp],
                card.MaxDuration is null ? 0 : seconds[SkillContext.State.Active],
                seconds.GetValueOrDefault(SkillContext.State.Cooldown),
                Rounded(amount!.Value));
        }

        /// <summary>Uses the skill as often as can be, a moment each time. Returns the minute of the last use.</summary>
        public double FindLastUse(SkillMetadata card, int minutes)
        {
            var skill = Find(card);
            var last = 0d;
            for (var tick = 0; tick < minutes * 60 / TickSeconds; tick++)
            {
                if (skill.CurrentState == SkillContext.State.Active)
                    last = tick * TickSeconds / 60;
                // Stopping as soon as the skill is active cuts the use short, and the pace returns
                // once the cooldown is over.
                Player.CurrentRunPace = skill.CurrentState is SkillContext.State.Active or SkillContext.State.Cooldown ? RunPace.Stopped : card.ActivationPace;
                enemy.Health = enemy.StartingHealth;
                Frames(1, TickSeconds);
            }

            return last;
        }

        private SkillContext Find(SkillMetadata card) => Player.Equipment[0].Skills.Single(skill => skill.TheSkill == card.Skill);

        /// <summary>
        /// Strikes the team for 10 and returns the share that got through: a loss of 5 gives 0.5.
        /// </summary>
        private float Passed()
        {
            var before = Team.Health;
            Team.Health -= 10;
            return (before - Team.Health) / 10;
        }
    }
}
