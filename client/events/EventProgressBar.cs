using Trailvex.Client.UI;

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
