using Trailvex.Client.Run;
using Trailvex.Client.Services;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>The battle screen: the current objective, the player's pace and skills, and the team's health.</summary>
public partial class ActiveRunBattlePV : ActiveRunPV
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ActiveRunBattlePV));

    public readonly ObjectiveDashboard ObjectiveDashboard = new();
    public readonly PlayerDashboard PlayerDashboard = new();
    public readonly PartyDashboard PartyDashboard = new();

    internal PanelType activeBattleRunPanel = null!;

    /// <summary>Shows the elapsed time, despite its name.</summary>
    internal Label TimeRemaining = null!;
    internal Label PersonalPace = null!;

    internal bool ShowInfoButton = true;
    internal SceneObject InfoButton = null!;
    internal PanelPusher InfoPanelPusher = null!;

    internal bool ShowSkipButton = true;
    internal SceneObject SkipButton = null!;
    internal PanelTypeAssetReference SkipTutorialPanel = null!;
    internal PanelTypeAssetReference RunPausedPanel = null!;

    /// <summary>The skip button is hidden once this tutorial is completed.</summary>
    internal Tutorial? skipDisabledAfterTutorial;

    // Shown while the player has speed logging switched on.
    internal SceneObject DebugDisplay = null!;
    internal SceneObject FastButton = null!;
    internal SceneObject SlowButton = null!;
    internal Label ConnectedServerValue = null!;

    private ActiveRunBattlePVC? pvc;

    public override void OnPauseRun() => pvc?.PauseRun();

    public void OnInfoButton() => OnInfoButtonAsync().Forget();

    public async FrameTask OnInfoButtonAsync() => await InfoPanelPusher.PushAsync();

    public void SkipTutorial() => SkipTutorialAsync().Forget();

    /// <summary>Asks whether to skip the practice run, and leaves it if so. True when the run was left.</summary>
    public async FrameTask<bool> SkipTutorialAsync()
    {
        var helper = PVCHelper.Instance;
        var (_, result) = await helper.PushMainModal<SkipTutorialModalPVC, SkipTutorialModalPV, SkipTutorialModalPVC.ESkipTutorialModalResults>(
            SkipTutorialPanel, modal => modal.Setup());
        // The run can reach its end while the modal is open.
        if (result != SkipTutorialModalPVC.ESkipTutorialModalResults.SkipTutorial || !ActiveRunController.Instance.IsRunning)
            return false;

        var pause = await helper.GetMainPVC<RunPausedPVC>(RunPausedPanel);
        await pause!.LeaveMission(pop: false);
        ClientAnalyticsController.Instance.OutdoorTutorialSkipped();
        return true;
    }

    public bool ShouldShowSkipButton() => skipDisabledAfterTutorial.Exists() && !TutorialController.Instance.IsCompleted(skipDisabledAfterTutorial);

    protected override void OnEnable()
    {
        pvc = mainProvider.Get<ActiveRunBattlePVC>(activeBattleRunPanel);
        InfoButton.SetActive(ShowInfoButton);
        SkipButton.SetActive(ShowSkipButton && ShouldShowSkipButton());
        AddConsoleActions();
    }

    protected override void OnDisable() => Device.Console.RemoveActions(this);
}
