/*
 * Lays out the greeting popup and handles its buttons. Layout stores the label and the button in
 * the view's fields, so these can be used only once it has run. Greet asks the service and shows
 * its answer, or a toast if the request is refused.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.UI;

namespace Trailvex.Client.Greeting;

[Template("ui/Greeting")]
public class GreetingPV : TweenedPanelView, ILayout<GreetingPV>
{
    internal Label answer = null!;
    internal AsyncButton greet = null!;

    public static Element Layout(GreetingPV v) => Parts.Popup(
        Ui.Text("Hello!", Look.Title),
        Ui.Text("", Look.Body).As(out v.answer),
        Parts.Button("Close", v.Close).OnBackKey(),
        Parts.Button("Greet", v.Greet, Look.Main).As(out v.greet));

    private async FrameTask Close() => await PVCHelper.Instance.PopMain(this);

    private async FrameTask Greet()
    {
        try
        {
            answer.Text = await PVCHelper.Instance.CoverUntil(GreetingService.Instance.Greet("Bo"));
            // Reached only if the call succeeded; after an error the button stays usable for
            // another try.
            greet.Interactable = false;
        }
        catch (RequestErrorException e)
        {
            ToastController.Instance.PushGenericErrorToast(e);
        }
        // Also runs after a refusal. It brings the granted postcard into the client's inventory,
        // which decides what the popup shows when it is opened again.
        await PlayerController.Instance.RefreshLocalPlayerInventory();
    }
}
