/*
 * Builds the card of one calendar day as a button that covers the whole card. Its layers are a
 * lower edge, the background, the coin and item rewards, the cover for a claimed day, the border
 * for today and the day number. Layout only creates these parts and stores them in fields, so that
 * the item can fill and switch them for its day.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

public partial class DailyRewardListItem : ILayout<DailyRewardListItem>
{
    /// <summary>
    /// Also sets the height of the grid cells and the placeholders in DailyLoginRewardsTab, so a
    /// change here moves them together.
    /// </summary>
    internal const float Height = 76;

    private const float Radius = 16;
    private const float BorderWidth = 4;
    private const float IconSize = 36;

    internal Label dayNumberLabel = null!;
    internal Image backgroundSprite = null!;

    /// <summary>Covers the reward of a claimed day.</summary>
    internal SceneObject readyBackgroundGo = null!;

    /// <summary>Marks today.</summary>
    internal SceneObject highlightBorderGo = null!;

    internal SceneObject coinContainer = null!;
    internal Image coinSprite = null!;
    internal Label coinCounter = null!;
    internal SceneObject itemContainer = null!;
    internal Image itemSprite = null!;
    internal Label itemCounter = null!;
    internal Button claimButton = null!;
    internal Sprite playerExpSprite = null!;
    internal Color backgroundColorEven = Palette.Card;
    internal Color backgroundColorOdd = Palette.Card;
    internal Color backgroundColorSelected = Palette.Sun;

    public static Element Layout(DailyRewardListItem v)
    {
        v.playerExpSprite = Assets.Get<Sprite>("art/tokens/xp");
        var coins = Reward(Ui.Image("art/tokens/coin").As(out v.coinSprite), out v.coinCounter);
        var item = Reward(Ui.Image().As(out v.itemSprite), out v.itemCounter);
        // The offset of 9 centres the check on the reward instead of the card: the reward area is
        // inset by 22 and 4, and half the difference is 9.
        var claimed = Ui.Layer(Parts.Icon("check", Palette.Teal, IconSize).Place(Align.Center, 0, -9)).Back(new(Palette.GuardTint, Radius)).Fill();
        // The negative insets put the border outside the card. Its radius of 16 + 4 = 20 keeps its
        // inner curve in line with the card's corners.
        var border = Ui.Shape(new(Color.Clear, Radius + BorderWidth, Palette.SunEdge, BorderWidth))
            .Fill(-BorderWidth, -BorderWidth, -BorderWidth, -BorderWidth);
        (v.coinContainer, v.itemContainer, v.readyBackgroundGo, v.highlightBorderGo) = (coins.Object, item.Object, claimed.Object, border.Object);
        // The order matters, as later layers lie over earlier ones: the cover has to follow the
        // rewards, and the day number comes last to stay readable on a claimed day.
        return Ui.Button(
            v.OnClaimButton,
            Ui.Layer(
                Ui.Shape(new(Palette.SandEdge, Radius)).Fill(0, 3, 0, -3),
                Ui.Image().Set(image => image.Corners = Radius).As(out v.backgroundSprite).Fill(),
                coins,
                item,
                claimed,
                border,
                Ui.Text("", Look.Small.On(Palette.Ink) with { Weight = FontWeight.Bold, Size = 15 }).As(out v.dayNumberLabel).Place(Align.TopLeft, 10, -5))
        ).Set(button => button.Transition = SelectableTransition.None).As(out v.claimButton).Heard();
    }

    /// <summary>
    /// Coins and items get the same area, 76 - 22 - 4 = 50 high, which leaves room for the day
    /// number above the icon of 36.
    /// </summary>
    private static Element Reward(Element icon, out Label counter) =>
        Ui.Row(icon.Size(IconSize, IconSize), Ui.Text("", Look.Label with { Weight = FontWeight.Bold }).As(out counter))
            .AlignTo(Align.Center).Gap(4).Fill(0, 22, 0, 4);
}
