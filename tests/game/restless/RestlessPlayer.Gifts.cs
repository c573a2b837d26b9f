/*
 * Gives the player progress from outside the screens. Play calls ReceiveGift once per round, after
 * the return home and the check of the figures, and one randomly picked gift is noted as a step
 * and carried out through the game or its service. What a gift changes is therefore compared only
 * at the end of the next round.
 */
using Trailvex.Client.Map;
using Trailvex.Client.Player;
using Trailvex.Server.Tests;

namespace Trailvex.Game.Tests;

// Progress that random play would take too long to earn, and that opens further screens.
internal sealed partial class RestlessPlayer
{
    private static readonly (string Asset, int Quantity)[] goods =
        [("currencies/Coins", 2000), ("currencies/Medals", 50), ("items/Pulse", 10), ("items/LarkKiteFragment", 12), ("items/GaleSpark", 60)];

    private static PlayerController Player => PlayerController.Instance;

    private void ReceiveGift()
    {
        try
        {
            // Entries listed twice are twice as likely: goods and distance have 2 chances in 7
            // each, the others 1 in 7.
            Pick<Action>([ReceiveGoods, ReceiveGoods, ReceiveExperience, ReceiveDistance, ReceiveDistance, CompleteTasks, MeetRunner])();
        }
        catch (OperationCanceledException)
        {
            // The player's login has expired, and the game restarts.
        }
    }

    private void ReceiveGoods()
    {
        var (asset, quantity) = Pick(goods);
        Note($"receive {quantity} {asset}");
        game.Give(asset, quantity);
    }

    private void ReceiveExperience()
    {
        Note("receive experience");
        // Grows with the level: 300 at level 1, 1500 at level 5.
        game.Learn(300 * Player.LocalPlayerLevel);
    }

    private void ReceiveDistance()
    {
        Note("receive three miles on the map, and pulses");
        game.Give("items/Pulse", 10);
        game.Served.ChangePlayer(player => player.AddRunDistance(DistanceValue.FromMiles(3)));
        // The distance was added on the service's side, so the map is fetched again;
        // FindWrongFigure would report an old cached distance.
        PathroverMapController.Instance.CachedMapDetail = Host.Run(PathroverMapController.Instance.GetCurrentMap());
    }

    private void CompleteTasks()
    {
        Note("the tasks of the current quest are completed");
        game.CompleteQuestTasks();
    }

    private void MeetRunner()
    {
        // The step count keeps names apart, since the note below raises it before the next runner
        // is named.
        var name = $"Bo Runner {journal.Steps}";
        Note($"{name} asks to be a friend");
        var request = new PlayerRelationshipRequest { TargetTitlePlayerId = Player.Id };
        Task.Run(async () =>
        {
            var runner = await TestPlayer.LogIn(game.Served.Service.Address, TestPlayer.NewDevice());
            await runner.Operate<UpdateUserTitleDisplayNameResult>("UpdateUserTitleDisplayName", new UpdateUserTitleDisplayNameRequest { DisplayName = name });
            await runner.Call<PlayerRelationshipResponse>("SendFriendshipRequest", request);
        }).GetAwaiter().GetResult();
    }
}
