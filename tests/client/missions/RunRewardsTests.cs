/*
 * Runs the rewards controller against a scripted backend. The test follows one match id from
 * unset, through a fetch that leaves rewards waiting, to the player having seen them, when both
 * rewards and id are cleared.
 */
using Trailvex.Client.Missions;
using Trailvex.Client.Player;

namespace Trailvex.Client.Tests;

public sealed class RunRewardsTests : IDisposable
{
    private readonly RunGame game = new();

    private static RewardsController Rewards => RewardsController.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void What_the_last_run_has_earned_is_kept_until_the_player_has_seen_it()
    {
        // LastMatchID has not been set by the test yet, and the count of 0 shows that the backend
        // is not asked without it.
        game.Host.Run(Rewards.GetPreviousMatchRunRewards());
        Assert.Equal((0, false), (game.Backend.CountOf("GetRunRewardsForMatchId"), Rewards.HasPreviousRunRewards));

        game.Backend.Answer("GetRunRewardsForMatchId", new GetRunRewardsResponse { PlayerExpRewards = [new()] });
        PlayerCustomDataController.Instance.LastMatchID = "match";
        game.Host.Run(Rewards.GetPreviousMatchRunRewards());
        Assert.Equal(("match", true), (game.Backend.RequestOf<GetRunRewardsRequest>("GetRunRewardsForMatchId").MatchId, Rewards.HasPreviousRunRewards));

        Rewards.MarkLastMatchSeen();
        Assert.Equal((false, ""), (Rewards.HasPreviousRunRewards, PlayerCustomDataController.Instance.LastMatchID));
    }
}
