/*
 * Connects the help popup to the run while it is enabled, passing the stored tab name to the
 * controller and listing the team's players again after each applied skill effect.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Run;
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

/// <summary>The battle's help screen, with one page for each battle tab.</summary>
public partial class RunBattleMissionInfoPV : PanelViewSelfController<RunBattleMissionInfoPVC>
{
    internal SceneObject skillViewInfoReference = null!;
    internal SceneObject teamViewInfoReference = null!;
    internal SceneObject collectionViewInfoReference = null!;
    internal PooledBattleRoleListHandler roleList = null!;

    public void OnSkillTabUpdatedHandler(string value) => controller?.OnSkillViewTabUpdatedHandler(value);

    protected override void OnEnable()
    {
        // The tab may have been chosen before this view was enabled, so the stored name is read
        // here; the skill tab is the fallback.
        OnSkillTabUpdatedHandler(DataStore.GetOrDefault(DataPaths.ActiveTabDatastorePath, ActiveRunBattlePV.SkillTabName));
        DownstreamController.Instance.SkillEffectApplied += OnSkillEffectApplied;
        ListPlayers();
    }

    protected override void OnDisable() => DownstreamController.Instance.SkillEffectApplied -= OnSkillEffectApplied;

    private void OnSkillEffectApplied(SkillEffectAppliedDetail detail) => ListPlayers();

    private void ListPlayers()
    {
        // Emptied first, so that a player who has left the team doesn't stay listed.
        roleList.DespawnAll();
        foreach (var player in ActiveRunController.Instance.Team.OfType<PlayerDetail>())
            roleList.CreateOrUpdateFromPool(player);
    }
}
