/*
 * Shows skills as they start, take effect, cool down and end, for the local player, teammates and
 * the enemy. OnSkillTrigger sends enemy messages to the objective dashboard and players' messages
 * to the team and player dashboards. Skills can overlap, so the end of one must not wipe another:
 * teammatesSkills guards this for teammates, and the player dashboard's Skill for the local
 * player. After a reconnect, CatchUp calls ClearEndedSkills to remove what the status no longer
 * confirms.
 */
using Trailvex.Client.Player;
using MessageType = OskelShared.Package.Rules.SendSkillEffectAppliedDetailMessage.MessageType;

namespace Trailvex.Client.RunScreens;

// Handlers for the skill messages of players and enemies.
public partial class ActiveRunBattlePVC
{
    /// <summary>The start messages of the teammates' running skills, by title id.</summary>
    private readonly Dictionary<string, SkillEffectAppliedDetail> teammatesSkills = [];

    public void OnSkillTrigger(SkillEffectAppliedDetail detail)
    {
        if (View == null)
            return;
        if (detail.IsNpc)
            ShowEnemysSkill(detail);
        else
            ShowPlayersSkill(detail).Forget();
    }

    /// <summary>
    /// An enemy is shown as defending while a block effect with a damage multiplier of at most 1 is active. Its other skills start and end meanwhile.
    /// </summary>
    public void UpdateUIForNPCEffect(IEffectContext? effectContext, bool started)
    {
        // A block with multiplier 0.5 sets Defending at its start and clears it at its end. One
        // with 1.5, or a damage skill, changes only the animation, so it can't end a block that is
        // still active.
        var dashboard = View!.ObjectiveDashboard;
        dashboard.EnemyShouldAnimate = started;
        if (effectContext?.BaseEffect is HealthChangeModifier { EffectType: Effect.Type.Block, MultiplierValue: FloatValue { Value: <= 1 } })
            dashboard.Defending = started;
    }

    private void ShowEnemysSkill(SkillEffectAppliedDetail detail)
    {
        // Messages at the start or end change the display. Those in between only vibrate, and only
        // for damage that had an impact.
        if (!detail.IsInProgress)
            UpdateUIForNPCEffect(detail.EffectContext, detail.IsStarted);
        else if (detail is { Message: MessageType.OnSkillEffectApplied, LastImpact: not 0, EffectContext.BaseEffect.EffectType: Effect.Type.Damage })
            Vibrate(Vibration.Standard);
    }

    private async FrameTask ShowPlayersSkill(SkillEffectAppliedDetail detail)
    {
        var isLocal = detail.TitleId == PlayerController.Instance.Id;
        if (!detail.IsInProgress)
        {
            if (!isLocal)
                await ShowTeammatesSkill(detail);
            // Unlike for enemies, the block's multiplier plays no part here.
            if (detail.EffectContext?.BaseEffect?.EffectType == Effect.Type.Block)
                SetDefending(detail.TitleId, isLocal, detail.IsStarted);
        }

        // Outside the condition above, because the local player's messages during a skill also
        // count: an applied effect vibrates.
        if (isLocal)
            await ShowOwnSkill(detail);
    }

    private async FrameTask ShowTeammatesSkill(SkillEffectAppliedDetail detail)
    {
        if (View!.PartyDashboard.playerList.GetPlayerInSlot(detail.TitleId) == null)
            return; // the skill of a player who has left ends afterwards
        // Example: skill A is cooling down when B starts, so B is stored. A's cooldown end then
        // finds B running and returns, and B stays on display. When B's own end arrives the ids
        // match, and the entry is removed.
        if (detail.IsStarted)
            teammatesSkills[detail.TitleId!] = detail;
        else if (teammatesSkills.TryGetValue(detail.TitleId!, out var running) && running.SkillId != detail.SkillId)
            return; // an earlier skill's cooldown ends while another skill runs
        else
            teammatesSkills.Remove(detail.TitleId!);
        SetSlot(detail);
        // The icon is updated even while teammate icons are hidden; the flag is passed along with
        // the content.
        var (icon, show) = (IconOf(detail.TitleId), View.ShowsTeammateIcons);
        if (!detail.IsStarted)
            await icon.SetGearAsync(detail.Gear, show);
        else if (detail.Skill is { } skill)
            icon.SetSkill(skill, show);
    }

    /// <summary>Shows no skill any more that isn't in the shown state, until the next message about it. The status lists the skills of all players.</summary>
    private async FrameTask ClearEndedSkills(BattleRunStatusDetail status)
    {
        var (team, player, id) = (View!.PartyDashboard, View.PlayerDashboard, PlayerController.Instance.Id);
        View.ObjectiveDashboard.Defending = false; // the enemy's skills aren't listed
        team.DefendingRemote1 = team.DefendingRemote2 = false;
        // Passes the local flag back unchanged. The call is needed to recompute the team's
        // combined Defending after the two remote flags were cleared.
        SetDefending(id, isLocal: true, team.DefendingLocal);
        ShowTeamWithSkills(start => StateOf(start.TitleId, start.SkillId) == SkillContext.State.Active);
        // Picks the skills whose shown state differs from the status. Without gear there are none.
        foreach (var skill in (player.Gear?.Skills ?? []).Where(skill => StateOf(id, skill.Id) != player.ShownStateOf(skill)))
        {
            // A skill that isn't the current one has only a cooldown display to end. The current
            // one also occupies the player dashboard, which must return to Run.
            if (skill != player.Skill)
            {
                player.EndCooldown(skill);
                continue;
            }
            (player.Skill, player.SkillDetail) = (null, null);
            player.ShowCooldownSkillSlot(skill); // without a cooldown time this ends at once
            SetDefending(id, isLocal: true, defends: false);
            await SwitchPlayer(player.Run);
        }

        // Searches all gear of the player with this title id. An unknown player or skill counts as
        // stopped, so whatever the status leaves out is cleared.
        SkillContext.State StateOf(string? titleId, string? skillId) =>
            status.Players.Find(one => one.TitleId == titleId)?.Equipment.SelectMany(gear => gear.Skills).FirstOrDefault(one => one.SkillId == skillId)
                ?.CurrentState ?? SkillContext.State.Stopped;
    }

    /// <summary>
    /// An id that is neither local nor the first remote player's is taken as the second's, so this
    /// fits at most two teammates.
    /// </summary>
    private void SetDefending(string? titleId, bool isLocal, bool defends)
    {
        var dashboard = View!.PartyDashboard;
        if (isLocal)
            dashboard.DefendingLocal = defends;
        else if (titleId == remotePlayer1)
            dashboard.DefendingRemote1 = defends;
        else
            dashboard.DefendingRemote2 = defends;
        // The team defends while at least one member does: if the local block ends while the first
        // teammate's runs, this stays true.
        dashboard.Defending = dashboard.DefendingLocal || dashboard.DefendingRemote1 || dashboard.DefendingRemote2;
    }

    private async FrameTask ShowOwnSkill(SkillEffectAppliedDetail detail)
    {
        var dashboard = View!.PlayerDashboard;
        // Comes before the skill test, so changed gear is shown even if the message has no skill.
        if (detail.Gear is { } gear && gear.Id != dashboard.Gear?.Id)
            dashboard.UpdateGear(gear);
        if (detail.Skill is not { } skill)
            return;
        switch (detail.Message)
        {
            case MessageType.OnSkillStart:
                // The skill is stored before the wait, so that a cooldown end handled meanwhile
                // already compares with the new skill.
                SetSlot(detail);
                (dashboard.Skill, dashboard.SkillDetail, dashboard.SkillColor) = (skill, detail, skill.Color);
                await SwitchPlayer(dashboard.UseSkill);
                dashboard.ShowSkillStart(skill);
                break;
            case MessageType.OnCooldownStart:
                SetSlot(detail);
                dashboard.SkillDetail = detail;
                await SwitchPlayer(dashboard.SkillCooldown);
                dashboard.ShowCooldownSkillSlot(skill);
                Vibrate(Vibration.Refusal);
                break;
            case MessageType.OnCooldownEnd:
                dashboard.EndCooldown(skill);
                // An earlier skill's cooldown can end while another is in use. Only its slot
                // changes then, and the current skill keeps the dashboard.
                if (skill != dashboard.Skill)
                    break;
                await SwitchPlayer(dashboard.Run);
                // Tested again because a new skill may have started during the switch, and
                // clearing would erase it.
                if (skill == dashboard.Skill)
                    (dashboard.Skill, dashboard.SkillDetail) = (null, null);
                break;
            // An effect without impact matches no case and does nothing.
            case MessageType.OnSkillEffectApplied when detail.LastImpact != 0:
                Vibrate(Vibration.Light);
                break;
        }
    }

    /// <summary>Updates the player's row in the team tab. Does nothing for a player who has left.</summary>
    private void SetSlot(SkillEffectAppliedDetail detail) =>
        (View!.PartyDashboard.playerList.GetPlayerInSlot(detail.TitleId) as RunningPlayerListItem_SkillDisplay)?.Set(detail);
}
