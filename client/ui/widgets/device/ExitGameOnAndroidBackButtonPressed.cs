namespace Trailvex.Client;

/// <summary>Asks on the back key whether the player wants to leave the game.</summary>
public class ExitGameOnAndroidBackButtonPressed : AndroidBackButtonBehaviour
{
    internal PanelTypeAssetReference genericThreeButtonPromptPanel = null!;

    public async FrameTask ShowConfirmExitPopup()
    {
        if (!IsInCurrentPanel)
        {
            Write($":ShowConfirmExitPopup: other panel interference P:{DataStore.Get<string>(DataPaths.CurrentPanel)}");
            return;
        }

        Write(":ShowConfirmExitPopup");
        if (TutorialController.Instance.TutorialStack is { CurrentTopPanel: not null } tutorials)
        {
            Write(":ShowConfirmExitPopup: clearing tutorials");
            await tutorials.ClearAsync();
        }

        GenericThreeButtonModalPopupPVC? popup = null;
        var (displayed, result) = await PVCHelper.Instance
            .MainPVCActionThenPushModal<GenericThreeButtonModalPopupPVC, GenericThreeButtonModalPopupPV, EGenericThreeButtonModalResult>(
                genericThreeButtonPromptPanel, SetUp);
        if (!displayed) return;
        await (await PVCHelper.Instance.MainStack.LoadCached()).PopSpecificAsync(popup!);
        if (result == EGenericThreeButtonModalResult.Button1) ExitGame();

        void SetUp(GenericThreeButtonModalPopupPVC pvc)
        {
            popup = pvc;
            pvc.SetupDetails(
                "Quit Game?",
                "Are you sure you want to exit? Your progress has already been saved automatically.",
                null,
                ColorExt.FromHex("1B6AF9"),
                ColorExt.FromHex("D7D8F2"),
                new("Yes", EGenericThreeButtonModalResult.Button1),
                new("No", EGenericThreeButtonModalResult.Cancelled),
                null,
                null,
                actionTextFirst: false);
        }
    }

    public void ExitGame()
    {
        EngineLog.Write(LogKind.Log, "ExitGame: Exiting Game", this);
        Device.App.Quit();
    }

    protected override void OnEscapePressed()
    {
        Write(":Update: Escape pressed");
        ShowConfirmExitPopup().Forget();
    }

    private void Write(string text) => EngineLog.Write(LogKind.Log, panelName + text, this);
}
