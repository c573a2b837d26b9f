/*
 * Plays a friend request between two accounts on one device. It notes the first player's id and
 * name, logs out, starts as a new user and finds the first player again through the profile
 * screen. Open and Do carry the steps, and the second visit to the profile shows whether the
 * request outlived the screen.
 */
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;

namespace Trailvex.Game.Tests;

public sealed class StrangerTests : IDisposable
{
    private readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_friendship_is_requested_on_another_players_profile()
    {
        game.Enter();
        game.SkipFirstRun();
        // Read before the logout, because afterwards the controller stands for the new user.
        var (ada, name) = (PlayerController.Instance.Id!, PlayerController.Instance.CurrentDisplayName!);
        AuthenticationManagementController.Instance.LogoutAndRestartAsync(forcedLogout: false).Forget();
        game.WaitFor("New User");
        game.Press("New User");
        game.SkipFirstRun();

        Open(ada);
        Assert.StartsWith(name, game.Host.Texts());
        Do("Add friend");
        Do("Cancel request");
        Do("Add friend");
        game.Press("Back", until: "Find run");

        Open(ada); // the request is stored on the service too
        game.Press("More", until: "Cancel request");
    }

    private void Open(string player)
    {
        PVCHelper.Instance.MainPVCActionThenPush<ProfilePVC>(Assets.Get<PanelType>("panels/Profile"), profile => profile.TitleID = player).Forget();
        game.WaitFor("All time");
    }

    private void Do(string deed)
    {
        // Waiting for the entry also checks the state: "Cancel request" can be pressed only if the
        // request before it was registered.
        game.Press("More", until: deed);
        game.Press(deed);
        game.Play(2);
    }
}
