/*
 * Shows one kind of reward as an icon beside a total, which the base class accumulates across
 * calls.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>A reward row with an icon and the total amount.</summary>
public class AttackObstacleRewardListItem : EarnedRewardListItem, ILayout<AttackObstacleRewardListItem>
{
    public static Element Layout(AttackObstacleRewardListItem v) => Ui.Row(
        Ui.Image().As(out v.quantityIcon).Size(36, 36),
        Ui.Text("", Look.Heading).As(out v.amountEarned)
    ).AlignTo(Align.Left).Gap(8).Size(0, 48);

    public void SetStandard(Sprite? quantityIcon, int amountEarned)
    {
        // Adds to the total: 5 and then 3 show 8.
        Add(amountEarned);
        this.quantityIcon.Sprite = quantityIcon;
    }
}
