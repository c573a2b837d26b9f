using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>How far the player's score has come towards the last reward of a live event.</summary>
public class EventProgressBar : ListHandler
{
    internal Image pointsMeterFill = null!;
    internal Label pointsText = null!;

    public void Setup(GameEventDetail eventDetail)
    {
        DespawnAll();
        pointsText.Text = $"{eventDetail.Score}";
        pointsMeterFill.FillAmount = eventDetail.ScoreBasedRewards is [.., var last] ? (float)eventDetail.Score / last.ScoreRequiredToClaim : 0;
    }
}
