/*
 * Checks a wallet address locally, remembers the last valid one and sends it to the backend on
 * request. The view calls ValidateWallet on each edit and again before TryWalletAddress, which
 * takes no argument and sends the remembered address. A successful link is saved on the device and
 * followed by the gift action; a failed request becomes a toast and a status text.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Services;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>Validates the address of an external wallet and links it to the account.</summary>
public class BrineflareLinkPVC : KelvadiPVCBehaviour<BrineflareLinkPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(BrineflareLinkPVC));

    internal ToastPanelTypeAssetReference failedToConnectToWalletToast = new(WalletPanels.WalletLinkFailedToast);
    /// <summary>
    /// Counts the whole text including the 0x prefix, so 64 characters follow it.
    /// </summary>
    internal int walletAddressLength = 66;

    /// <summary>Runs after a successful link, and pays the gift for it.</summary>
    internal GameEventExecuteCustomAction mintVadoRuvuraCustomAction = null!;

    /// <summary>The address of the last successful validation, which is what a link attempt sends.</summary>
    private string walletAddress = "";

    /// <summary>
    /// The local check yields Valid, InvalidCharacters, InvalidLength and EmptyCode; the three
    /// claimed results are translated from backend codes by ResultOf.
    /// </summary>
    public enum WalletAddressValidationResult
    {
        UnknownError = 0,
        Valid = 1,
        InvalidCharacters = 2,
        InvalidLength = 3,
        EmptyCode = 4,
        WalletNotFound = 5,
        LinkedWalletClaimed = 6,
        LinkedDeviceAlreadyClaimed = 7,
        LinkedAccountAlreadyClaimed = 8,
    }

    /// <summary>Offers a valid address from the clipboard, else the one that the player has linked on this device.</summary>
    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        var linked = OskelPlayerPrefs.LinkedWalletAddress;
        // The clipboard text is used only if it passes the whole local check. Passing false for
        // isValid still leaves the button usable when there is text, because pressing it validates
        // first.
        View!.SetWalletAddressInput(ValidateWalletAddressLocally(Device.Phone.Clipboard, out var copied, out _) ? copied : linked, isValid: false);
        View.ShowStatus(string.IsNullOrEmpty(linked) ? "" : "Wallet already linked.");
        // A successful link hides the button, so it has to be shown again when the panel
        // reappears.
        View.link.SceneObject.SetActive(true);
        ClientAnalyticsController.Instance.LinkWalletStarted();
    }

    /// <summary>The length is that of the untrimmed text, and is tested before the characters.</summary>
    public bool ValidateWalletAddressLocally(string? wallet, out string correctlyFormattedWallet, out WalletAddressValidationResult reason)
    {
        correctlyFormattedWallet = wallet?.Trim() ?? "";
        // The empty test comes first, so a null wallet is never dereferenced below. Blank text of
        // 66 spaces gives EmptyCode, while a 66-character address with a trailing line break
        // counts 67 and gives InvalidLength. Typed text is trimmed by the view beforehand;
        // clipboard text is not.
        reason = correctlyFormattedWallet.Length == 0 ? WalletAddressValidationResult.EmptyCode
            : wallet!.Length != walletAddressLength ? WalletAddressValidationResult.InvalidLength
            : wallet.IsValidWalletAddressValue() ? WalletAddressValidationResult.Valid
            : WalletAddressValidationResult.InvalidCharacters;
        return reason == WalletAddressValidationResult.Valid;
    }

    /// <summary>Keeps a valid address for the next link attempt.</summary>
    public FrameTask<WalletAddressValidationResult> ValidateWallet(string enteredCode)
    {
        // A failed check leaves the earlier address in place, so callers must not start a link
        // attempt unless the latest result was Valid.
        if (ValidateWalletAddressLocally(enteredCode, out var address, out var reason))
            walletAddress = address;
        return FrameTask<WalletAddressValidationResult>.FromResult(reason);
    }

    /// <summary>False when the request fails; the view shows the error.</summary>
    public async FrameTask<bool> TryWalletAddress()
    {
        // The copy makes sure that the address saved after the await is the one that was sent,
        // even if another validation has replaced the field meanwhile.
        var address = walletAddress;
        try
        {
            if (string.IsNullOrEmpty((await BrineflareLinkService.Instance.LinkExternalWalletAddressAysync(address)).WalletAddress))
                return true;
            View?.ShowStatus("Wallet is linked! You may exit now.");
            View?.link.SceneObject.SetActive(false);
            OskelPlayerPrefs.LinkedWalletAddress = address;
            ClientAnalyticsController.Instance.LinkWalletSuccess();
            await mintVadoRuvuraCustomAction.ExecuteAsync();
            return true;
        }
        catch (RequestErrorException e)
        {
            log.Error($"RequestErrorException: {e.Error}");
            ClientAnalyticsController.Instance.LinkWalletError();
            toastController.TryPushToast(failedToConnectToWalletToast);
            // Without a matching validation result, the name of the error code itself is shown.
            View?.ShowStatus(ResultOf(e.ErrorCode) is { } result ? View.GetErrorMessage(result) : e.ErrorCode.ToString(), isFailure: true);
            return false;
        }
    }

    protected override void Awake()
    {
        base.Awake();
        mintVadoRuvuraCustomAction = SceneObject.AddComponent<GameEventExecuteCustomAction>();
        (mintVadoRuvuraCustomAction.TargetGameEvent, mintVadoRuvuraCustomAction.ActionId) = (new("events/KitRoomCalendar"), "StartNewDay");
        // The gift is granted by the executed action, so the inventory is fetched again afterwards
        // to show it.
        mintVadoRuvuraCustomAction.OnCustomActionSuccessfullyExecutedAsync = [playerController.RefreshLocalPlayerInventory];
    }

    /// <summary>
    /// Null means that the code says nothing about a claimed wallet, device or account, and leaves
    /// the wording to the caller.
    /// </summary>
    private static WalletAddressValidationResult? ResultOf(PlayFabErrorCode code) => code switch
    {
        PlayFabErrorCode.LinkedAccountAlreadyClaimed => WalletAddressValidationResult.LinkedAccountAlreadyClaimed,
        PlayFabErrorCode.LinkedDeviceAlreadyClaimed => WalletAddressValidationResult.LinkedDeviceAlreadyClaimed,
        PlayFabErrorCode.LinkedIdentifierAlreadyClaimed => WalletAddressValidationResult.LinkedWalletClaimed,
        _ => null,
    };
}
