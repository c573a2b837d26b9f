/*
 * Checks the comparison of a client's version with the server's, and that the whole check stays
 * open until the player has been told of a mismatch. The second test answers the version request
 * through the TestGame's backend and holds the mismatch handler back with a task source.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Tests;

public class VersionCheckTests
{
    /// <summary>
    /// Earlier parts decide first: 0.22.0 is behind 1.0.0 although 22 exceeds 0. Numbers are
    /// compared by value, so 00 equals 0. A missing part counts as older: 1.0 is behind 1.0.0, but
    /// not the other way round.
    /// </summary>
    [Theory]
    [InlineData("0.1.0", "0.22.0", false)]
    [InlineData("0.22.0", "0.1.0", true)]
    [InlineData("1.0.0", "0.22.0", true)]
    [InlineData("0.22.0", "1.0.0", false)]
    [InlineData("1.00.0", "1.0.0", true)]
    [InlineData("1.0.0", "1.0", true)]
    [InlineData("1.0", "1.0.0", false)]
    [InlineData("1.0.0", "1.00.2", false)]
    [InlineData("1.2.0-beta", "1.2.0", true)]
    [InlineData("1.a.0", "1.b.0", true)]
    [InlineData("1.a.0", "1.B.1", false)]
    [InlineData("1.B.0", "1.a.1", true)]
    public void Versions_are_compared_part_by_part(string client, string server, bool isUpToDate) =>
        Assert.Equal(isUpToDate, ClientServerVersionController.IsClientVersionUpToDateWithTheServerVersion(client, server));

    [Fact]
    public void An_outdated_game_waits_until_the_player_has_been_told()
    {
        var controller = Assets.Read<ClientServerVersionController>("""
            { "$type": "ClientServerVersionController",
              "installPlatforms": [{ "PlatformName": "Elsewhere", "AssociatedPlatform": 1 }, { "PlatformName": "Here", "AssociatedPlatform": 11 }] }
            """);
        using var game = new TestGame(controller, new ClientServerVersionService());
        game.Backend.Answer("CurrentServerVersion", new ReleaseVersionResponse { Version = "99.0" });
        var told = new FrameTaskSource();
        controller.OnVersionMismatch += () => told.Task;

        var check = controller.CompareServerAndClientVersions();
        game.Host.Step();

        // The version and platform are already set while the handler's task is open, so a handler
        // can show them to the player.
        Assert.False(check.IsCompleted);
        Assert.Equal((true, "99.0", "Here"), (controller.FailedToMatchVersion, controller.CurrentServerVersion, controller.UpdatePlatform!.PlatformName));
        told.TrySetResult();
        game.Host.Run(check);
    }
}
