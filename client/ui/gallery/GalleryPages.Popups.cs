/*
 * Shows popups and toasts on a plain layer, so they can be tried without a panel stack. Popups
 * makes a button for each view and gives all of them the same stage. A press runs the whole life
 * of a view in Opener: create, load, fill in, show, wait, hide and destroy. Openers without a
 * callback show the view as its own layout leaves it.
 */
using Trailvex.Client.Map;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>The page of popups and toasts, which are shown here without a panel stack.</summary>
internal static partial class GalleryPages
{
    public static Element Popups()
    {
        // The negative inset stretches the stage above the page by the height of the bar, so that
        // a popup can cover the top bar too.
        var stage = Ui.Layer().Fill(top: -Parts.BarHeight);
        return Ui.Layer(
            Page(
                Parts.Heading("Popups"),
                Opener<GenericThreeButtonModalPopupPV>(
                    "Three buttons",
                    stage,
                    popup => (popup.headerText, popup.messageText, popup.actionText, popup.backgroundImageColor,
                    popup.headerBackgroundImageColor, popup.bodyImageColor, popup.button1Details, popup.button2Details) = (
                    "Quit Game?", "Are you sure you want to exit? Your progress has already been saved automatically.", null, ColorExt.FromHex("1B6AF9"),
                    ColorExt.FromHex("1B6AF9"),
                    ColorExt.FromHex("D7D8F2"),
                    new("Yes", EGenericThreeButtonModalResult.Button1),
                    new("No", EGenericThreeButtonModalResult.Cancelled))),
                Opener<ChooseCalibrationMethodModalPV>("Calibration", stage),
                Opener<StepsModeDisclosurePV>("Steps mode", stage, popup => popup.SetAsWarning(false)),
                Opener<PulseInfoModalPV>("Pulses", stage),
                Parts.Heading("Toasts"),
                Opener<GenericToastPV>("Message", stage, toast => toast.SetMessage("Code copied")),
                Opener<GenericErrorToastPV>("Error", stage, toast => toast.Error.Text = "Failed to connect to server. Connection timed out."),
                Opener<DailyTaskUpdatedToastPV>("Daily task", stage, toast =>
                {
                    toast.Message.Text = "Defeat 10 enemies";
                    toast.SetViewTaskIncomplete();
                    // The numbers agree with the task's goal of ten: 4 and 7 correspond to the
                    // fractions 0.4 and 0.7. The tween isn't awaited, so the callback returns and
                    // the toast is shown while the meter moves.
                    toast.TweenProgressMeter(4, 7, 0.4f, 0.7f, 0.75f).Forget();
                }),
                Opener<NotificationToastPV>(
                    "Notification",
                    stage,
                    toast => (toast.titleText.Text, toast.Message.Text) = ("Moth Tide", "The moths are back at the salt flats. Bring a lamp.")),
                Opener<StepsModePermissionErrorToastPV>("Steps permission", stage)),
            stage).Fill();
    }

    /// <summary>A button that shows a view and destroys it again: a modal once it is answered, any other view after two seconds.</summary>
    private static Element Opener<T>(string name, Element stage, Action<T>? set = null) where T : TweenedPanelView, ILayout<T>, new() =>
        Parts.Button(name, async () =>
        {
            // Each press makes its own instance, so no text or answer is left over from an earlier
            // one.
            var view = SceneObject.Instantiate(Ui.Template<T>(), stage.Transform);
            await view.LoadAsync();
            // Runs after loading, because the callbacks write to labels and other parts of the
            // view, and before showing, so that the view doesn't appear without its sample
            // content.
            set?.Invoke(view);
            await view.ShowAsync(default);
            if (view is IModalPanelView question)
                await question.WaitForModalCompleteOrCancelled();
            else
                await FrameTask.Delay(2000);
            // Awaited, so that the view has finished hiding before its object is destroyed. The
            // button's task covers all of these steps and ends only after them.
            await view.HideAsync(default);
            SceneObject.Destroy(view.SceneObject);
        }).Size(0, 60);
}
