/*
 * Asks for confirmation before the game quits on the back key. OnEscapePressed starts
 * ShowConfirmExitPopup, which checks that its panel is current, clears open tutorials, awaits the
 * modal's answer and calls ExitGame if it is yes.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Shows the "Quit Game?" confirmation when the back key is pressed.</summary>
public class ExitGameOnAndroidBackButtonPressed : AndroidBackButtonBehaviour
{
    internal PanelTypeAssetReference genericThreeButtonPromptPanel = null!;

    public async FrameTask ShowConfirmExitPopup()
    {
        // The base class calls OnEscapePressed even when another panel is current, so this check
        // is what keeps the popup from opening there.
        if (!IsInCurrentPanel)
        {
            Write($":ShowConfirmExitPopup: other panel interference P:{DataStore.Get<string>(DataPaths.CurrentPanel)}");
            return;
        }

        Write(":ShowConfirmExitPopup");
        // Awaited before the push, so the tutorial panels are cleared by the time the question
        // appears.
        if (TutorialController.Instance.TutorialStack is { CurrentTopPanel: not null } tutorials)
        {
            Write(":ShowConfirmExitPopup: clearing tutorials");
            await tutorials.ClearAsync();
        }

        var (_, result) =
            await PVCHelper.Instance.PushMainModal<GenericThreeButtonModalPopupPVC, GenericThreeButtonModalPopupPV, EGenericThreeButtonModalResult>(
            genericThreeButtonPromptPanel,
            popup => popup.SetupQuestion(
                "Quit Game?",
                "Are you sure you want to exit? Your progress has already been saved automatically.",
                new("Yes", EGenericThreeButtonModalResult.Button1),
                new("No", EGenericThreeButtonModalResult.Cancelled)));
        // Only "Yes" carries Button1; "No" returns Cancelled and leaves the game running.
        if (result == EGenericThreeButtonModalResult.Button1)
            ExitGame();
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
