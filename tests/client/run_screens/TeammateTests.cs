/*
 * Checks how the battle screen shows teammates and their skills, in the team info and in the icons
 * beside the battle. The tests use a BattleStage, whose messages stand for the server, and read
 * the icons from the view's PartyDashboard. The icon of Tobi, the first teammate, is watched
 * through starts, tab changes, leaving and return.
 */
using Trailvex.Client.RunScreens;
using MessageType = OskelShared.Package.Rules.SendSkillEffectAppliedDetailMessage.MessageType;

namespace Trailvex.Client.Tests;

/// <summary>What the player sees of the others' skills.</summary>
public sealed class TeammateTests : IDisposable
{
    private readonly BattleStage battle = new();

    private TeammateSkillIcon Tobi => battle.View.PartyDashboard.teammate1SkillIcon;

    public void Dispose() => battle.Dispose();

    [Fact]
    public void The_team_info_lists_every_player_and_marks_who_uses_a_skill()
    {
        battle.Game.Host.Click("Team");
        battle.View.OnInfoButton();
        battle.Game.PlayUntil(() => battle.Game.Host.Texts().Contains("Got it"));
        // Not a copy: the rows are read again at every assertion, so the last one sees the state
        // after the skill message.
        var rows = SceneObject.FindAny<PooledBattleRoleListHandler>()!.Entries.Cast<BattleRoleListItem>();
        battle.Game.Host.Step(0.1f, 5);
        Assert.Equal(["YOU", "Tobi", "Halle"], rows.Select(row => row.playerNameValue!.Text));
        Assert.All(rows, row => Assert.NotNull(row.Avatar.Sprite));

        battle.TellSkill("Tobi", "StoneStep", MessageType.OnSkillStart);
        Assert.Equal([false, true, false], rows.Select(row => row.SkillBG.SceneObject.ActiveSelf));
    }

    [Fact]
    public void A_teammates_gear_gives_way_to_the_skill_that_runs()
    {
        var gear = Tobi.skillIcon.Sprite;
        battle.TellSkill("Tobi", "StoneStep", MessageType.OnSkillStart);
        Assert.Same(Assets.Get<Skill>("skills/StoneStep").Icon, Tobi.skillIcon.Sprite);

        // The gear is set without waiting for it and the skill right after, so the gear's picture
        // may come later. Even then the skill has to stay on the icon.
        Tobi.SetGearAsync(Assets.Get<Gear>("gear/Sunlamp"), show: true).Forget();
        Tobi.SetSkill(Assets.Get<Skill>("skills/GaleKick"), show: true);
        battle.Game.Host.Step(frames: 3);
        Assert.Same(Assets.Get<Skill>("skills/GaleKick").Icon, Tobi.skillIcon.Sprite);
        Assert.NotSame(gear, Tobi.skillIcon.Sprite);
    }

    [Fact]
    public void Teammate_skill_icons_are_hidden_on_the_team_tab()
    {
        battle.Game.Host.Click("Team");
        battle.TellSkill("Tobi", "StoneStep", MessageType.OnSkillStart);
        Assert.Equal(0, Tobi.canvasGroup.Alpha);

        // The skill began while the icon was hidden; going back to the first tab is enough to show
        // it, with no new message.
        battle.View.SetTab(0);
        battle.Game.Host.Step(frames: 2);
        Assert.Equal(1, Tobi.canvasGroup.Alpha);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_teammate_who_leaves_is_gone_from_the_battle_screen_until_the_return(bool isThisPlayerOffline)
    {
        var run = battle.Game.Run.CurrentRun!;
        // Kept from before he leaves, since the run's players lose him; the same detail brings him
        // back below.
        var tobi = run.Players["Tobi"];
        Assert.Equal(1, Tobi.canvasGroup.Alpha);
        battle.TellSkill("Tobi", "StoneStep", MessageType.OnSkillStart);

        // A player who was offline gets a new list without Tobi and no message that he left. Both
        // ways must end the same.
        if (isThisPlayerOffline)
            RunGame.Receive(new PlayerListDetail { Players = [run.Players[RunGame.PlayerId], run.Players["Halle"]] });
        else
            RunGame.Receive(new PlayerLeaveDetail { Player = tobi });
        // A late message about someone who has gone must not bring his icon back.
        battle.TellSkill("Tobi", "StoneStep", MessageType.OnCooldownStart);
        battle.Game.Host.Step(0.1f, 5);
        Assert.Equal((0, null), (Tobi.canvasGroup.Alpha, battle.View.PartyDashboard.playerList.GetPlayerInSlot("Tobi")));
        // Halle stays in the second slot and doesn't move up into the free one.
        Assert.Equal(1, battle.View.PartyDashboard.teammate2SkillIcon.canvasGroup.Alpha);
        Assert.Equal([RunGame.PlayerId, "Halle"], run.Players.Keys);

        RunGame.Receive(new PlayerJoinDetail { Player = tobi });
        battle.Game.Host.Step(0.1f, 5);
        Assert.Equal(1, Tobi.canvasGroup.Alpha);
    }
}
