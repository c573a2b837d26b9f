/*
 * Builds the popup for linking a wallet and fills the view's fields that the rest of the class
 * works with: the input, the status label, the link button and the message table. Typing leads to
 * EnteredWalletChanged and the button to TryWalletLink; both validate through the controller and
 * write the outcome to the status label.
 */
using Trailvex.Client.UI;
using static Trailvex.Client.Events.BrineflareLinkPVC;

namespace Trailvex.Client.Events;

[Template("ui/BrineflareLink")]
public partial class BrineflareLinkPV : ILayout<BrineflareLinkPV>
{
    public static Element Layout(BrineflareLinkPV v)
    {
        (v.panelType, v.provider) = (new(WalletPanels.BrineflareLink), new(StackName.Main.ProviderId));
        // GetErrorMessage looks up texts here for local validation results and for backend
        // refusals alike, so a new enum value needs an entry too. Valid has one because a
        // successful validation is also shown.
        v.errorTextMap =
        [
            new(WalletAddressValidationResult.UnknownError, "That didn't work. Check your connection and try again."),
            new(WalletAddressValidationResult.Valid, "That looks like an address."),
            new(WalletAddressValidationResult.InvalidCharacters, "An address is 0x, then only digits and the letters a to f."),
            new(WalletAddressValidationResult.InvalidLength, "An address has 66 characters. Copy it whole."),
            new(WalletAddressValidationResult.EmptyCode, "Type or paste your wallet's address."),
            new(WalletAddressValidationResult.WalletNotFound, "There is no wallet at this address."),
            new(WalletAddressValidationResult.LinkedWalletClaimed, "Another runner has linked this wallet."),
            new(WalletAddressValidationResult.LinkedDeviceAlreadyClaimed, "This device has a wallet already."),
            new(WalletAddressValidationResult.LinkedAccountAlreadyClaimed, "Your account has another wallet already."),
        ];
        var field = Parts.Field("Wallet address", "0x...");
        // Kept on the view because validation reads its text, and a link attempt disables it until
        // the request ends.
        v.walletAddressField = field.Component.RichTextInputFieldElement!;
        v.walletAddressField.OnValueChanged.Bind(v.EnteredWalletChanged);
        return Parts.Popup(
            "tokens/key",
            Palette.Sky,
            Ui.Text("Link a wallet", Look.Title),
            Ui.Text("One wallet for each account. With a verified e-mail address there are two pulses in it for you.", Look.Body),
            Ui.Column(field, Ui.Text("", Look.Label.At(Align.TopLeft)).As(out v.searchResult).Size(0, 56)),
            Parts.Button("Link wallet", v.TryWalletLink, Look.Main).As(out v.link),
            Parts.TextButton("Close", () => PVCHelper.Instance.PopMain(v.controller).Forget()).OnBackKey());
    }
}
