/*
 * Plays a short fight with gear registered as content, then turns a status and an effect message
 * into JSON text and back, as a player would receive them. The received contexts must point at the
 * registered definitions and carry the live figures of the sent ones.
 */
namespace OskelShared.Tests;

public class BattleMessageTests : BattleTest
{
    [Fact]
    public void Gear_skills_and_effects_of_a_battle_can_be_read_by_its_players()
    {
        using var content = new TestContent();
        var effect = content.Add(
            new CharacterHealthSkillEffect { AmountValue = Int(7), SecondsIntervalValue = Int(1), EffectTarget = CharacterHealthSkillEffect.Target.Enemy });
        var kick = content.Add(
            new Skill { ActiveCondition = new Switch(), MaxTimeSecondsValue = Int(9), OnSkillActivateTriggers = [new SkillEffectTrigger { Effect = effect }] });
        content.Add(new Gear { Skills = [kick] });
        Player.Equipment.Add(content.GetAllOfType<Gear>()[0].CreateNewContext(Player, 3));
        // The effect targets an enemy, so one has to be there before the frames run.
        AddEnemy();
        Frames(4);
        var sent = Player.Equipment[0].Skills[0];

        var status = SendAndReceive(new BattleRunStatusDetail { Players = [new BattleTeamDetailPlayer { TitleId = "ada", Equipment = Player.Equipment }] });
        var message = SendAndReceive(new SkillEffectAppliedDetail { EffectContext = sent.ActiveEffects[0] });

        var gear = status.Players![0].Equipment![0];
        Assert.Same(Player.Equipment[0].TheGear, gear.TheGear);
        Assert.Equal(3, gear.Level);
        var skill = Assert.Single(gear.Skills);
        Assert.Same(kick, skill.TheSkill);
        Assert.Same(gear, skill.SkillGearContext);
        Assert.Equal(
            (SkillContext.State.Active, 1, sent.TotalTimeElapsed, sent.TotalImpact),
            (skill.CurrentState, skill.NumUses, skill.TotalTimeElapsed, skill.TotalImpact));
        // An amount of 7 arrives as -7 because it is a loss for the enemy. A context of another
        // type gives the default tuple and fails.
        Assert.Equal((effect, -7), message.EffectContext is CharacterHealthEffectContext received ? (received.Effect, received.Amount) : default);
    }

    private static T SendAndReceive<T>(T message) where T : BaseJsonObject => Assert.IsType<T>(BaseJsonObject.FromTypedJson(message.ToTypedString()));
}
