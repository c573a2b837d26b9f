/*
 * Keeps the state of a battle up to date from the match server's messages. The constructor
 * attaches three handlers to the downstream controller, and OnRunEnded detaches them. A status
 * message first goes through the base class for the clock and the group distance, then sets the
 * health totals and each player's distance, pace and role. Skill and loadout messages change only
 * the entries in Players, which the base class fills; a message about an id that isn't there is
 * logged and dropped.
 */
using System.Diagnostics.CodeAnalysis;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>A run against Raiders, with roles, gear and skills.</summary>
public class BattleActiveRun : MultiplayerActiveRun<BattleRunStatusDetail>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(BattleActiveRun));

    public BattleActiveRun(string missionAreaId, Nickname nickname, bool isLocallySimulated, IMotionTracker speedometer)
        : base(missionAreaId, nickname, isLocallySimulated, speedometer)
    {
        downstreamController.BattleRunStatus += OnRunStatus;
        downstreamController.SkillEffectApplied += OnSkillTrigger;
        downstreamController.RoleAndLoadout += RoleAndLoadoutHandler;
    }

    /// <summary>True once this run has measured the player's baseline pace.</summary>
    public bool BaselineIsSet { get; set; }

    /// <summary>
    /// A handler left attached would go on changing the controller's shared variables after this
    /// run.
    /// </summary>
    public override void OnRunEnded(ActiveRun run)
    {
        base.OnRunEnded(run);
        downstreamController.BattleRunStatus -= OnRunStatus;
        downstreamController.SkillEffectApplied -= OnSkillTrigger;
        downstreamController.RoleAndLoadout -= RoleAndLoadoutHandler;
    }

    public override void OnRunStatus(BattleRunStatusDetail detail)
    {
        base.OnRunStatus(detail);
        activeRunController.TeamHealth.Value = detail.TeamHealth;
        activeRunController.TeamMaxHealth.Value = detail.TeamMaxHealth;
        activeRunController.EnemyHealth.Value = detail.EnemyHealth;
        BaselineIsSet = detail.HasSetBaseline;
        // Sorting by id makes the order of the updates independent of the order in the message.
        foreach (var status in detail.Players.OrderBy(player => player.TitleId, StringComparer.Ordinal))
            Update(status);
    }

    /// <summary>Remembers which skill a player is using.</summary>
    public void OnSkillTrigger(SkillEffectAppliedDetail detail)
    {
        if (detail.IsNpc)
            return;

        // A skill counts as active from its start until its cooldown begins; other message types
        // leave it unchanged.
        if (!Players.TryGetValue(detail.TitleId!, out var player))
            log.Warn($"Player {detail.TitleId} skill was updated, but they are not within the list of players!");
        else if (detail.Message == SendSkillEffectAppliedDetailMessage.MessageType.OnSkillStart)
            player.ActiveSkill = detail.Skill;
        else if (detail.Message == SendSkillEffectAppliedDetailMessage.MessageType.OnCooldownStart)
            player.ActiveSkill = null;
    }

    /// <summary>
    /// Changes the entry in Players only. The slot of a remote player is not refilled here, but
    /// with the next status message.
    /// </summary>
    public void RoleAndLoadoutHandler(BattlePlayerRoleAndLoadoutDetail detail)
    {
        // A missing id becomes an empty string, so that it ends in the warning instead of reaching
        // the lookup as null.
        if (!Players.TryGetValue(detail.TitleId ?? "", out var player))
        {
            log.Warn($"Player {detail.TitleId} updated their gear, but they are not within the list of players!");
            return;
        }

        player.RoleId = detail.RoleId;
        player.GearId = detail.GearId;
        player.GearLevel = detail.GearLevel;
    }

    public bool TryGetPlayer(string titleId, [NotNullWhen(true)] out PlayerDetail? player)
    {
        if (Players.TryGetValue(titleId, out player))
            return true;

        log.Warn($"Player {titleId} isn't in the list of players!");
        return false;
    }

    private void Update(BattleTeamDetailPlayer status)
    {
        if (!Players.TryGetValue(status.TitleId ?? "", out var player))
        {
            log.Warn($"Player {status.TitleId} was updated, but they are not within the list of players!");
            return;
        }

        player.RunDistance = status.Distance;
        player.Pace = status.Pace;
        // The first item alone decides the role. With a null or empty list the role from an
        // earlier message stays, and the rest of the update still goes through.
        if (status.Equipment is [var worn, ..])
            player.Role2 = worn.TheGear?.Role;
        else
            log.Error($"Player {status.TitleId} does not have equipment!");

        if (IsLocal(player.TitleId))
        {
            activeRunController.Local_ID.Value = player.TitleId;
            activeRunController.Local_Role.Value = RemotePlayerVariables.RoleNameOf(player);
        }
        else
        {
            // A player who is waiting has no slot to fill, but the entry in Players is current, so
            // a slot that becomes free later starts with these values.
            FindPlace(player.TitleId)?.Fill(player);
        }
    }
}
