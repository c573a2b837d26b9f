using Trailvex.Client.Player;
using Trailvex.Client.UI;
using static Trailvex.Client.Events.BrineflareLinkPVC;

namespace Trailvex.Client.Events;

/// <summary>A field for the address of an external wallet, validated while it is typed.</summary>
public partial class BrineflareLinkPV : PanelViewSelfController<BrineflareLinkPVC>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(BrineflareLinkPV));

    internal Label searchResult = null!;
    internal TextInput walletAddressField = null!;
    internal Button link = null!;
    internal ErrorCodeString[]? errorTextMap;
    internal Color searchFailure = Palette.Berry;
    internal Color searchNormal = Palette.InkSoft;

    public void EnteredWalletChanged(string value)
    {
        walletAddressField.SetTextWithoutNotify(value.Trim());
        Validate().Forget();
    }

    public void TryWalletLink() => InternalTryWalletLinkAsync().Forget();

    /// <summary>Sets the input's text without validating it, so that an empty field shows no error.</summary>
    public void SetWalletAddressInput(string text, bool isValid)
    {
        walletAddressField.SetTextWithoutNotify(text);
        link.Interactable = isValid || text.Length > 0;
        walletAddressField.Interactable = true;
    }

    public string GetErrorMessage(WalletAddressValidationResult result) => errorTextMap.MessageFor(result, log);

    internal void ShowStatus(string text, bool isFailure = false) => (searchResult.Text, searchResult.Color) = (text, isFailure ? searchFailure : searchNormal);

    private async FrameTask<bool> Validate()
    {
        ShowStatus("Validating...");
        link.Interactable = false;
        var result = await controller.ValidateWallet(walletAddressField.Text);
        var isValid = result == WalletAddressValidationResult.Valid;
        ShowStatus(GetErrorMessage(result), isFailure: !isValid);
        return link.Interactable = isValid;
    }

    private async FrameTask InternalTryWalletLinkAsync()
    {
        // A prefilled text has not been validated yet, and only a validated address is sent.
        if (!await Validate())
            return;
        link.Interactable = walletAddressField.Interactable = false;
        try
        {
            await controller.TryWalletAddress();
            PlayerCustomDataController.Instance.SuspiciousActivityDetected = false;
        }
        finally
        {
            if (this.Exists())
                link.Interactable = walletAddressField.Interactable = true;
        }
    }

    /// <summary>The message shown for a validation result.</summary>
    public record ErrorCodeString(WalletAddressValidationResult Result, string Message) : ValidationText<WalletAddressValidationResult>(Result, Message);
}
