/*
 * Links a wallet address to the caller's account after checking its form, the account's present
 * link and other accounts, in that order. The new address is set on the account part, whose Write
 * stores it.
 */
using System.Text.RegularExpressions;

namespace Trailvex.Server;

internal sealed partial class LinkExternalWalletAddress()
    : PlayerFunction<LinkWalletAddressRequest, LinkWalletAddressResponse>(WalletFunctions.LinkExternalWalletAddress)
{
    public override FrameTask<LinkWalletAddressResponse> Run(Call call, LinkWalletAddressRequest request)
    {
        // Lower case makes different spellings of one address equal in the comparisons below; a
        // missing address becomes empty and fails the pattern.
        var address = request.WalletAddress?.Trim().ToLowerInvariant() ?? "";
        var account = call.Player.Account;
        if (!Address().IsMatch(address))
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Invalid wallet address.");
        // Linking the same address again passes and succeeds.
        if (account.WalletAddress != null && account.WalletAddress != address)
            throw new Refusal(PlayFabErrorCode.LinkedAccountAlreadyClaimed, "Another wallet is linked to this account.");
        if (call.Sql.Count("SELECT count(*) FROM accounts WHERE wallet_address = $1 AND player <> $2", address, call.Player.TitlePlayerId) > 0)
            throw new Refusal(PlayFabErrorCode.LinkedIdentifierAlreadyClaimed, "This wallet is linked to another account.");

        account.WalletAddress = address;
        return FrameTask<LinkWalletAddressResponse>.FromResult(
            new() { WalletAddress = address, WalletType = request.WalletType ?? WalletAddressType.ExternalWallet });
    }

    /// <summary>
    /// Exactly 0x and 64 hex digits, 66 characters in all; capitals are gone by then.
    /// </summary>
    [GeneratedRegex(@"\A0x[0-9a-f]{64}\z")]
    private static partial Regex Address();
}
