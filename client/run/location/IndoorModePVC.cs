/*
 * Prepares and runs the indoor start popup. When the view is about to appear, it publishes the
 * player's pace to the data store; a click on Start then loads the lobby, closes the popup and
 * opens the lobby for indoor testing. The loaded lobby panel is held until the screen is
 * destroyed.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>The screen that starts an indoor run.</summary>
public class IndoorModePVC : KelvadiPVCBehaviour<IndoorModePV>
{
    private const float LowestPace = 0.01f;

    /// <summary>In km/h, for a player without a pace.</summary>
    private readonly FloatVariable defaultPace = Assets.Get<FloatVariable>("variables/DefaultPace");

    private readonly PanelTypeAssetReference lobbyPanel = new(MatchmakingPanels.Lobby);

    /// <summary>This screen's own panel type.</summary>
    internal PanelTypeAssetReference indoorPanel = new(RunPanels.IndoorMode);

    /// <summary>True once the lobby has been opened.</summary>
    public bool complete;

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        // Missing settings or a pace under 0.01, such as 0, give the default; an own pace of 9.5
        // is published as it is.
        var pace = PlayerController.Instance.PlayerSettings is { BaselinePaceKmh: >= LowestPace and var own } ? own : defaultPace.StaticValue;
        DataStore.Set(DataPaths.PlayerBaselinePace, new PaceValue(pace));
    }

    /// <summary>This screen has no tutorial.</summary>
    public override void ViewDidAppear() => complete = false;

    public void StartIndoorMission() => StartMission().Forget();

    public async FrameTask StartMission()
    {
        EngineLog.Write(LogKind.Log, "[<b>IndoorModePVC</b>] Go to indoor mission", this);
        // Loading comes before closing, so the popup stays up if the load throws, and complete
        // stays false until the lobby has opened.
        var lobby = await lobbyPanel.LoadCached();
        await View!.ClosePanelPopper.PopAsync();
        await LobbyPVC.OpenFor(MissionAreasListHandler.ESpecializedLobbyState.IndoorModeTesting, lobby);
        complete = true;
    }

    public void OpenManualCalibrationModal() => OpenManualCalibrationModalAsync().Forget();

    public FrameTask OpenManualCalibrationModalAsync() => PaceConfigurationPopupController.Instance.ChangePaceFromLobbyAsync();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        lobbyPanel.ReleaseCached().Forget();
    }
}
