namespace Trailvex.Client;

/// <summary>Where players wait for a run: alone, with their team, or with a team that this phone plays.</summary>
public partial class LobbyPVC : KelvadiPVCBehaviour<LobbyPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(LobbyPVC));

    internal ToastPanelTypeAssetReference copiedToast = new("panels/CodeCopiedToast");
    internal ToastPanelTypeAssetReference missionAreasUpdating = new("panels/MissionAreasUpdatingToast");
    internal ToastPanelTypeAssetReference missionAreasChanged = new("panels/MissionAreaChangedToast");
    internal GearAssetReference FirstTimeGearItem = new("gear/GaleCleats");
    internal BaselineConfiguration baselineConfiguration = null!;
    internal BaselineConfiguration testPaceConfig = null!;
    internal BaselineConfiguration indoorTestConfig = null!;
    internal FTUEConfiguration outdoorFtueConfiguration = null!;

    /// <summary>The kind of lobby that somebody has asked for.</summary>
    public MissionAreasListHandler.ESpecializedLobbyState specializedLobbyState
    {
        get => DataStore.Get<MissionAreasListHandler.ESpecializedLobbyState>(DataPaths.specializedLobbyPath);
        set => DataStore.Set(DataPaths.specializedLobbyPath, value);
    }

    /// <summary>The kind that was built last: the request itself is forgotten with it.</summary>
    public MissionAreasListHandler.ESpecializedLobbyState LastBuiltLobby { get; private set; }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
    }

    public override void ViewWillDisappear()
    {
        base.ViewWillDisappear();
    }

    public void SetupLobby() => throw new NotImplementedException();
    public void SetupLobbyJoining() => throw new NotImplementedException();
}
