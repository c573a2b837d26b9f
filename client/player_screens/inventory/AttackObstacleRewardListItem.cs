using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>A small picture and a sum.</summary>
public class AttackObstacleRewardListItem : EarnedRewardListItem, ILayout<AttackObstacleRewardListItem>
{
    public static Element Layout(AttackObstacleRewardListItem v) => Ui.Row(
        Ui.Image().As(out v.quantityIcon).Size(36, 36),
        Ui.Text("", Look.Heading).As(out v.amountEarned)
    ).AlignTo(Align.Left).Gap(8).Size(0, 48);

    public void SetStandard(Sprite? quantityIcon, int amountEarned)
    {
        Add(amountEarned);
        this.quantityIcon.Sprite = quantityIcon;
    }
}
