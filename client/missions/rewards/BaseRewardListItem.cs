/*
 * Lays out a reward card and fills it in two steps. Show writes the amount, role sign and "New"
 * banner and clears the pictures; ShowPicture or ShowPictures then supplies the pictures, often
 * later when a load ends. BaseRewardListHandler makes these calls in that order on each card that
 * it takes from the pool.
 */
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>A card with a reward's picture and amount.</summary>
public class BaseRewardListItem : RewardListItem, ILayout<BaseRewardListItem>
{
    internal Image Icon = null!;

    /// <summary>The sign of the gear's role.</summary>
    internal Image ExtraIcon = null!;
    internal Shape ExtraGround = null!;

    /// <summary>The icon beside the amount of money, sparks or experience.</summary>
    internal Image CurrencyIcon = null!;

    internal SceneObject UnreadBanner = null!;
    internal Label Quantity = null!;

    public static Element Layout(BaseRewardListItem v)
    {
        // Built ahead of the layers because its scene object is kept for switching, while the
        // element itself goes in as the last layer.
        var banner = Parts.Tag("New", Palette.Berry).Place(Align.Top, 0, 12);
        v.UnreadBanner = banner.Object;
        return Ui.Layer(
            Ui.Column(
                Ui.Layer(Ui.Image().As(out v.Icon).Size(64, 64).Place(Align.Center)).Size(0, 64),
                Ui.Row(
                    Ui.Image().As(out v.CurrencyIcon).Size(28, 28),
                    Ui.Text("", Look.Heading.At(Align.Center)).As(out v.Quantity).Set(text => (text.AutoSize, text.MaxLines) = (new(18, 26), 1))
                ).AlignTo(Align.Center).Padding(8, 0).Gap(6)
            ).Padding(0, 18).Gap(8),
            Ui.Layer(Ui.Image().As(out v.ExtraIcon).Set(sign => sign.Color = Palette.Card).Size(20, 20).Place(Align.Center))
                .Size(36, 36).Place(Align.TopLeft, 8, -8).To<Shape>().As(out v.ExtraGround),
            banner
        ).Back(Look.Card).Size(0, 136);
    }

    internal void Show(string quantity, Role? role, bool isUnread)
    {
        Quantity.Text = quantity;
        ExtraIcon.Sprite = role?.Icon;
        // The style is set for a null role too, which does not show because the next line hides
        // the ground together with the sign inside it.
        ExtraGround.Style = new(RoleLook.Of(role).Color, 18);
        ExtraGround.SceneObject.SetActive(role != null);
        UnreadBanner.SetActive(isUnread);
        // A pooled card may still hold the pictures of its last reward, which would otherwise stay
        // visible until the new ones load.
        ShowPictures(null, null);
    }

    internal void ShowPicture(SpriteAssetReference? picture) => WhenLoaded(picture, sprite => ShowPictures(sprite, null));

    internal void ShowPictures(Sprite? icon, Sprite? currencyIcon)
    {
        (Icon.Sprite, CurrencyIcon.Sprite) = (icon, currencyIcon);
        // Without a small icon, as for gear or missions, the amount stands alone.
        CurrencyIcon.SceneObject.SetActive(currencyIcon != null);
    }
}
