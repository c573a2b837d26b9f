/*
 * Sets the popup's text and button before it appears, from the number of postcards in the client's
 * inventory. That inventory must have been refreshed after a greeting, or the button would be
 * offered again.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Greeting;

public class GreetingPVC : KelvadiPVCBehaviour<GreetingPV>
{
    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        var hasPostcard = playerController.GetItemQuantityInInventory(Assets.Get<Item>("items/Postcard")) > 0;
        View!.answer.Text = hasPostcard ? "You have a postcard." : "Say hello, and get a postcard.";
        View.greet.Interactable = !hasPostcard;
    }
}
