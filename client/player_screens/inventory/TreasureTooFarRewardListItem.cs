/*
 * Lays out and fills a small reward row of line, picture and amount. Layout stores the parts in
 * fields that SetStandard writes to, so it has to run first.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>A reward row with an icon, the total amount and, except in the first row, a divider.</summary>
public class TreasureTooFarRewardListItem : EarnedRewardListItem, ILayout<TreasureTooFarRewardListItem>
{
    internal SceneObject rightBracket = null!;

    public static Element Layout(TreasureTooFarRewardListItem v)
    {
        // The line and its 8 units of space form one object, so SetStandard switches both with a
        // single call.
        var line = Ui.Row(Ui.Shape(new(Palette.SandEdge)).Size(2, 32), Ui.Space(8)).AlignTo(Align.Left);
        v.rightBracket = line.Object;
        return Ui.Row(
            line,
            Ui.Image().As(out v.quantityIcon).Size(32, 32),
            Ui.Text("", Look.Label).As(out v.amountEarned)
        ).AlignTo(Align.Left).Gap(8).Size(0, 48);
    }

    public void SetStandard(Sprite? quantityIcon, int amountEarned, bool isFirst)
    {
        // This adds to the row's total, so call it once for each reward.
        Add(amountEarned);
        this.quantityIcon.Sprite = quantityIcon;
        rightBracket.SetActive(!isFirst);
    }
}
