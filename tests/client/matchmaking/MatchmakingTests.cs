/*
 * Checks how the matchmaking controller gets a player into a match, or back into one, without any
 * screen. The fake backend answers the requests for a match, and a FakeMatchServer plays the
 * server to which the client then connects. Controller tasks need game.Host to run them, and the
 * outcome is read from their result and from game.Run.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Run;

namespace Trailvex.Client.Tests;

public sealed class MatchmakingTests : IDisposable
{
    private readonly RunGame game = new();

    private static MatchmakingController Matchmaking => MatchmakingController.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_match_may_take_a_while_until_it_has_a_server()
    {
        var server = new MultiplayerServerDetail { Ipv4Address = "127.0.0.1" };
        game.Backend.Answer("JoinMatch", new JoinMatchResponse { MatchId = "match" });
        // The count includes the call being answered. Calls 1 to 8 therefore return no server and
        // call 9 does, which the client has to reach by asking again.
        game.Backend.Answer<GetMatchByIdRequest>("GetMatchById", request => new JoinMatchResponse
        {
            MatchId = request.MatchId,
            MultiplayerServer = game.Backend.CountOf("GetMatchById") < 9 ? null : server,
        });

        var match = game.Host.Run(Matchmaking.JoinMatchSoloForced(Assets.Get<ContentDefinition>("missions/TheWeirRoad")));

        Assert.Equal(("match", 9), (match!.MatchId, game.Backend.CountOf("GetMatchById")));
        var request = game.Backend.RequestOf<JoinMatchRequest>("JoinMatch");
        Assert.Equal(
            (ScheduledRunType.BATTLE, Assets.Get<ContentDefinition>("missions/TheWeirRoad").Id, null),
            (request.RunType, request.ContentDefinitionId, request.MissionAreaId));
    }

    /// <summary>
    /// Both refusals mean that the match is gone, so the controller returns null instead of
    /// throwing, and no run is left behind.
    /// </summary>
    [Theory]
    [InlineData(PlayFabErrorCode.MatchmakingMatchNotFound)]
    [InlineData(PlayFabErrorCode.MatchmakingMemberProfileInvalid)]
    public void There_is_no_way_back_into_a_match_that_is_over(PlayFabErrorCode refusal)
    {
        game.Backend.Refuse("GetMatchById", refusal);

        Assert.Null(game.Host.Run(Matchmaking.RejoinMatchWithMatchId("match")));
        Assert.Null(game.Run.CurrentRun);
    }

    [Fact]
    public void Rejoining_a_running_match_resumes_the_run()
    {
        // Sent as the server's first message. It names mission and players, which the client needs
        // to resume the run.
        var players = new PlayerListDetail
        {
            ContentDefinitionId = Assets.Get<ContentDefinition>("missions/TheWeirRoad").Id,
            Players = [RunGame.Player(RunGame.PlayerId)],
        };
        using var server = new FakeMatchServer(_ => new(null), players);
        game.Backend.Answer("GetMatchById", server.Match);
        var returns = 0;
        Matchmaking.RejoinedMatch += () => returns++;

        Assert.NotNull(game.Host.Run(Matchmaking.RejoinMatchWithMatchId("match")));
        game.Host.StepUntil(() => game.Run.IsRunning);

        Assert.Equal(1, returns);
        game.Run.EndRun(RunEndReason.Quit_Running);
    }

    [Fact]
    public void A_match_that_never_names_its_players_is_left_again()
    {
        // This server has no first message, so the connection stands but the player list never
        // comes.
        using var server = new FakeMatchServer(_ => new(null));
        game.Backend.Answer("GetMatchById", server.Match);

        Assert.Throws<RequestErrorException>(() => game.Host.Run(Matchmaking.RejoinMatchWithMatchId("match")));

        // Gives the cleanup a frame to finish before the connection is checked.
        game.Host.Step();
        Assert.Equal((null, false, false), (game.Run.CurrentRun, game.Run.IsInLobby, DownstreamController.Instance.IsConnectionMaintenanceActive));
        Assert.Equal(RunEndReason.Connection_Error, game.Run.LastRunDetails!.RunEndReason);
    }
}
