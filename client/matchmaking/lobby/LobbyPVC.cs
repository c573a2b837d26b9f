using Trailvex.Client.Host;
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Matchmaking;

/// <summary>Controls the lobby, where players wait for a run: solo, in a party, or with a locally simulated team.</summary>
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

    /// <summary>The loading overlay. The lobby shows its waits in its status line and does not push it.</summary>
    internal PanelTypeAssetReference loadingPanel = new(BootPanels.Loading);

    private PanelPusher confirmExitLobbyPanelPusher = null!;
    private PanelPusher findRunPusher = null!;
    private PanelPusher partyInvitePanelPusher = null!;

    /// <summary>The requested special lobby. Reset to None once that lobby is built.</summary>
    public MissionAreasListHandler.ESpecializedLobbyState specializedLobbyState
    {
        get => DataStore.Get<MissionAreasListHandler.ESpecializedLobbyState>(DataPaths.specializedLobbyPath);
        set => DataStore.Set(DataPaths.specializedLobbyPath, value);
    }

    /// <summary>The kind of lobby built last. The run-finished screen reads it to decide whether to show a summary.</summary>
    public MissionAreasListHandler.ESpecializedLobbyState LastBuiltLobby { get; private set; }

    /// <summary>Opens a special lobby, such as a pace test, instead of the selected mission's.</summary>
    public static async FrameTask OpenFor(MissionAreasListHandler.ESpecializedLobbyState purpose, PanelType? lobbyPanel = null)
    {
        DataStore.Set(DataPaths.specializedLobbyPath, purpose);
        await PVCHelper.Instance.PushMain(lobbyPanel ?? Assets.Get<PanelType>(MatchmakingPanels.Lobby));
    }

    public override void ViewDidAppear()
    {
        // A first run takes priority: a pending pace calibration would suppress the tutorials that complete it, so it would repeat forever.
        if (matchmakingController.IsMatchingWithFTUE(out _))
            specializedLobbyState = MissionAreasListHandler.ESpecializedLobbyState.None;
        base.ViewDidAppear();
        View!.ConnectedServerValue.Text = ServerLine.Text;
        if (PlayerCustomDataController.Instance.EnableIndoorMode && !StepCounterController.HasActivityPermission())
            PlayerCustomDataController.Instance.EnableIndoorMode = false; // no step would be counted
        View.RefreshStepsModeBanner();
        StopListening();
        ListenToParty();
        ListenToMatch();
        BuildLobby().Forget();
        EnterFoundMatch();
    }

    public override void ViewWillDisappear()
    {
        base.ViewWillDisappear();
        StopListening();
        ListenToMatchmaking(); // a player who is ready goes into the party's match from any screen
    }

    protected override void Awake()
    {
        base.Awake();
        confirmExitLobbyPanelPusher = SceneObject.AddPusher(StackName.Main, MatchmakingPanels.ConfirmExitLobby);
        findRunPusher = SceneObject.AddPusher(StackName.Main, HomePanels.Home);
        partyInvitePanelPusher = SceneObject.AddPusher(StackName.Main, MatchmakingPanels.PartyInvite);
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

    /// <summary>False when the player has left the lobby during the load.</summary>
    private async FrameTask<bool> Load(LobbyConfiguration lobby)
    {
        await lobby.LoadCachedAssetReferencesAsync().InThisSession();
        return IsVisible;
    }

    private async FrameTask ReleaseLobbies()
    {
        foreach (LobbyConfiguration lobby in (LobbyConfiguration[])[baselineConfiguration, testPaceConfig, outdoorFtueConfiguration, indoorTestConfig])
            await lobby.ReleaseCachedAssetReferencesAsync();
    }
}
