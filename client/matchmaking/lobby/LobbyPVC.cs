using Trailvex.Client.Datastore;
using Trailvex.Client.Missions;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Matchmaking;

/// <summary>Where players wait for a run: alone, with their party, or with a team that this phone plays.</summary>
public partial class LobbyPVC : KelvadiPVCBehaviour<LobbyPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(LobbyPVC));

    internal ToastPanelTypeAssetReference copiedToast = new(MatchmakingPanels.CodeCopiedToast);
    internal ToastPanelTypeAssetReference missionAreasUpdating = new(WidgetPanels.MissionAreasUpdatingToast);
    internal ToastPanelTypeAssetReference missionAreasChanged = new(MatchmakingPanels.MissionAreaChangedToast);
    internal Gear FirstTimeGearItem = Assets.Get<Gear>("gear/GaleCleats");
    internal BaselineConfiguration baselineConfiguration = Assets.Get<BaselineConfiguration>("lobbies/Calibration");
    internal BaselineConfiguration testPaceConfig = Assets.Get<BaselineConfiguration>("lobbies/PaceTest");
    internal BaselineConfiguration indoorTestConfig = Assets.Get<BaselineConfiguration>("lobbies/Indoor");
    internal FTUEConfiguration outdoorFtueConfiguration = Assets.Get<FTUEConfiguration>("lobbies/FirstRunAgain");

    private PanelPusher confirmExitLobbyPanelPusher = null!;
    private PanelPusher findRunPusher = null!;

    /// <summary>The special lobby that somebody has asked for; forgotten as soon as it is built.</summary>
    public MissionAreasListHandler.ESpecializedLobbyState specializedLobbyState
    {
        get => DataStore.Get<MissionAreasListHandler.ESpecializedLobbyState>(DataPaths.specializedLobbyPath);
        set => DataStore.Set(DataPaths.specializedLobbyPath, value);
    }

    /// <summary>The special lobby that was built last, for the end of its run.</summary>
    public MissionAreasListHandler.ESpecializedLobbyState LastBuiltLobby { get; private set; }

    /// <summary>Opens the lobby for another run than that of the chosen mission.</summary>
    public static async FrameTask OpenFor(MissionAreasListHandler.ESpecializedLobbyState purpose, PanelType? lobbyPanel = null)
    {
        DataStore.Set(DataPaths.specializedLobbyPath, purpose);
        await PVCHelper.Instance.PushMain(lobbyPanel ?? Assets.Get<PanelType>(MatchmakingPanels.Lobby));
    }

    public override void ViewDidAppear()
    {
        // A pace that is still to be found would silence the tutorials that end the first run, and it would never be over.
        if (matchmakingController.IsMatchingWithFTUE(out _))
            specializedLobbyState = MissionAreasListHandler.ESpecializedLobbyState.None;
        base.ViewDidAppear();
        View!.ConnectedServerValue.Text = ServerLine.Text;
        View.RefreshStepsModeBanner();
        StopListening();
        ListenToParty();
        ListenToMatch();
        BuildLobby().Forget();
    }

    public override void ViewWillDisappear()
    {
        base.ViewWillDisappear();
        StopListening();
    }

    protected override void Awake()
    {
        base.Awake();
        confirmExitLobbyPanelPusher = SceneObject.AddPusher(StackName.Main, MatchmakingPanels.ConfirmExitLobby);
        findRunPusher = SceneObject.AddPusher(StackName.Main, HomePanels.Home);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (!downstreamController.Exists())
            return;

        StopListening();
        ReleaseLobbies().Forget();
    }

    private async FrameTask BuildLobby()
    {
        var requested = specializedLobbyState;
        if (requested == MissionAreasListHandler.ESpecializedLobbyState.None && activeRunController is { IsInLobby: true, IsRunLocallySimulated: true })
        {
            RefillScriptedLobby();
        }
        else if (matchmakingController.IsMatchingWithFTUE(out var firstRun))
        {
            if (!await Load(firstRun))
                return;
            SetupLobbyForFTUE(firstRun);
            LastBuiltLobby = MissionAreasListHandler.ESpecializedLobbyState.NormalFTUE;
        }
        else if (requested == MissionAreasListHandler.ESpecializedLobbyState.None)
        {
            LastBuiltLobby = requested;
            DataStore.Set(DataPaths.IsInLobbyFlow, true);
            SetupLobby();
        }
        else
        {
            await BuildSpecializedLobby(requested);
        }
    }

    private async FrameTask BuildSpecializedLobby(MissionAreasListHandler.ESpecializedLobbyState requested)
    {
        LobbyConfiguration? lobby = requested switch
        {
            MissionAreasListHandler.ESpecializedLobbyState.NormalFTUE => outdoorFtueConfiguration,
            MissionAreasListHandler.ESpecializedLobbyState.FTUEPaceCalibration => baselineConfiguration,
            MissionAreasListHandler.ESpecializedLobbyState.FTUEPaceTesting => testPaceConfig,
            MissionAreasListHandler.ESpecializedLobbyState.IndoorModeTesting => indoorTestConfig,
            _ => null,
        };
        if (lobby != null && !await Load(lobby))
            return;

        if (lobby is FTUEConfiguration firstRun)
            SetupLobbyForFTUE(firstRun);
        else if (lobby is BaselineConfiguration baseline)
            SetupLobbyForBaseline(baseline);
        LastBuiltLobby = requested;
        specializedLobbyState = MissionAreasListHandler.ESpecializedLobbyState.None;
    }

    /// <summary>False when the player has left the lobby meanwhile.</summary>
    private async FrameTask<bool> Load(LobbyConfiguration lobby)
    {
        await lobby.LoadCachedAssetReferencesAsync();
        return this.Exists() && IsVisible;
    }

    private async FrameTask ReleaseLobbies()
    {
        foreach (LobbyConfiguration lobby in (LobbyConfiguration[])[baselineConfiguration, testPaceConfig, outdoorFtueConfiguration, indoorTestConfig])
            await lobby.ReleaseCachedAssetReferencesAsync();
    }
}
