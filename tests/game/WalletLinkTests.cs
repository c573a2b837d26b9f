/*
 * Links wallet addresses through the settings screen. One test goes from malformed addresses,
 * which are refused while the button stays disabled, to a taken one, which is refused only after
 * the press, and on to a successful link and a second wallet. The other links straight from the
 * clipboard although the first attempt meets a conflict. Both start at OpenSettings and check the
 * address kept in the preferences.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;
using Trailvex.Server.Tests;

namespace Trailvex.Game.Tests;

public sealed class WalletLinkTests : IDisposable
{
    /// <summary>
    /// Both addresses are well formed: 0x and 64 digits make 66 characters. The other one uses
    /// capitals, which are valid as digits.
    /// </summary>
    private static readonly string own = "0x" + new string('a', 64);
    private static readonly string taken = "0x" + new string('B', 64);

    private readonly PlayedGame game = new();

    private static BrineflareLinkPV View => SceneObject.FindAll<BrineflareLinkPV>().Single();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_kind_of_bad_address_has_its_own_error_message()
    {
        OpenSettings();
        var other = Task.Run(async () =>
        {
            var player = await TestPlayer.LogIn(game.Served.Service.Address, TestPlayer.NewDevice());
            await player.Call<LinkWalletAddressResponse>("LinkExternalWalletAddress", new LinkWalletAddressRequest { WalletAddress = taken });
        });
        // Waits for success, not just for the end: the address must belong to the other player
        // before the game tries it.
        game.Host.WaitForService(() => other.IsCompletedSuccessfully);
        game.Press("Link a wallet", until: "Link wallet");
        Assert.False(View.link.Interactable);

        foreach (var (text, words) in new[]
        {
            (own[..^1], "An address has 66 characters. Copy it whole."),
            (own + "a", "An address has 66 characters. Copy it whole."),
            ("   ", "Type or paste your wallet's address."),
            (own[..^1] + "g", "An address is 0x, then only digits and the letters a to f."),
            (own.Replace('x', 'X'), "An address is 0x, then only digits and the letters a to f."),
        })
        {
            // The lengths here are 65, 67, 3, 66 and 66. Blanks count as no input rather than as
            // too short, and the last two have the right length but a wrong digit or a capital X.
            View.walletAddressField.Text = text;
            Assert.Equal((words, false), (View.searchResult.Text, View.link.Interactable));
        }

        // With the space it has 67 characters, yet the answer is about the other runner and not
        // the length, so blanks at the end are cut off first.
        View.walletAddressField.Text = taken + " ";
        game.Press("Link wallet");
        Assert.True(game.Sees("Another runner has linked this wallet.") && game.Sees("The wallet could not be linked."));
        Assert.Equal("", OskelPlayerPrefs.LinkedWalletAddress);

        View.walletAddressField.Text = own;
        game.Press("Link wallet", until: "Wallet is linked! You may exit now.");
        game.Press("Close");
        game.Press("Link a wallet", until: "Wallet already linked.");
        Assert.Equal(own, View.walletAddressField.Text);
        // Well formed and not taken, so only the wallet that this account has already can be the
        // reason for the refusal.
        View.walletAddressField.Text = "0x" + new string('c', 64);
        game.Press("Link wallet", until: "Your account has another wallet already.");
    }

    [Fact]
    public void An_address_from_the_clipboard_is_linked_without_typing_although_the_first_answer_is_a_conflict()
    {
        OpenSettings();
        // Set before the screen opens. Nothing is typed in this test, so the screen has to fetch
        // the address itself.
        Device.Phone.Clipboard = own;
        var (player, pulse) = (PlayerController.Instance, Assets.Get<BaseItem>("items/Pulse"));
        game.Host.Run(game.Served.Service.World.Players.Use(player.Id!, call =>
        {
            call.Player.Account.SetContact("ada@example.org");
            call.Player.Account.ContactStatus = EmailVerificationStatus.Confirmed;
            return FrameTask.CompletedTask;
        }).AsFrameTask());
        game.Press("Link a wallet", until: "Link wallet");
        // Queued after the screen has opened, so that it meets the linking call. There is only one
        // press, so the game must try again by itself.
        game.Line.Losses.Enqueue(PlayFabErrorCode.ConcurrentEditError);
        game.Press("Link wallet", until: "Wallet is linked! You may exit now.");
        Assert.Equal(own, OskelPlayerPrefs.LinkedWalletAddress);
        Assert.False(game.Sees("Link wallet"));
        // The exact count would show it if the repeated attempt had granted the items once more.
        Assert.Equal(2, player.GetItemQuantityInInventory(pulse));

        // The stored address counts only for the player it was saved for: under another id it
        // reads as empty, though the test has deleted nothing.
        OskelPlayerPrefs.LastPlayerTitleID = "the next player of this device";
        Assert.Equal("", OskelPlayerPrefs.LinkedWalletAddress);
    }

    private void OpenSettings()
    {
        game.Enter();
        game.SkipFirstRun();
        game.Host.Run(PVCHelper.Instance.PushMain(Assets.Get<PanelType>("panels/Settings")).AsFrameTask());
        game.WaitFor("Link a wallet");
    }
}
