using Trailvex.Client.Datastore;
using Trailvex.Client.UI;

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
