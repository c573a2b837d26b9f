using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>Three explanations, one of which is shown.</summary>
public partial class RunBattleMissionInfoPV : PanelViewSelfController<RunBattleMissionInfoPVC>
{
    internal SceneObject skillViewInfoReference = null!;
    internal SceneObject teamViewInfoReference = null!;
    internal SceneObject collectionViewInfoReference = null!;

    public void OnSkillTabUpdatedHandler(string value) => controller?.OnSkillViewTabUpdatedHandler(value);

    protected override void OnEnable() =>
        OnSkillTabUpdatedHandler(DataStore.GetOrDefault(DataPaths.ActiveTabDatastorePath, ActiveRunBattlePV.SkillTabName));
}
