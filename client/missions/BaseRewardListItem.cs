/*
 * Lays out a reward card and fills it in two steps: Show sets the amount, role sign and banner and
 * blanks the pictures, so ShowPicture or ShowPictures has to come after it.
 */
namespace Trailvex.Client;

/// <summary>A card with a reward's picture and amount.</summary>
public class BaseRewardListItem : RewardListItem, ILayout<BaseRewardListItem>
{
    internal Image Icon = null!;

    /// <summary>The sign of the gear's role.</summary>
    internal Image ExtraIcon = null!;

    /// <summary>Says what is counted, where the large picture shows something else.</summary>
    internal Image CurrencyIcon = null!;

    internal SceneObject UnreadBanner = null!;
    internal Label Quantity = null!;

    public static Element Layout(BaseRewardListItem v)
    {
        var banner = Parts.Tag("New", Palette.Berry).Place(Align.Top, 0, 12);
        v.UnreadBanner = banner.Object;
        return Ui.Layer(
            Ui.Column(
                Ui.Image().As(out v.Icon).Size(64, 64),
                Ui.Row(
                    Ui.Image().As(out v.CurrencyIcon).Size(28, 28),
                    Parts.Name("", Look.Heading).As(out v.Quantity)
                ).AlignTo(Align.Center).Gap(6)
            ).AlignTo(Align.Center).Gap(8),
            Ui.Image().As(out v.ExtraIcon).Size(26, 26).Place(Align.TopLeft, 12, -12),
            banner
        ).Back(Look.Card).Size(0, 136);
    }

    internal void Show(string quantity, Sprite? extraIcon, bool isUnread)
    {
        Quantity.Text = quantity;
        ExtraIcon.Sprite = extraIcon;
        ExtraIcon.SceneObject.SetActive(extraIcon != null);
        UnreadBanner.SetActive(isUnread);
        // Removes the pictures of an earlier call, which would otherwise stay beside the new
        // amount until the next ones are set.
        ShowPictures(null, null);
    }

    /// <summary>
    /// The sprite arrives through a callback, so the card can be on screen without it for a while;
    /// the null keeps the small icon hidden.
    /// </summary>
    internal void ShowPicture(SpriteAssetReference? picture) => WhenLoaded(picture, sprite => ShowPictures(sprite, null));

    internal void ShowPictures(Sprite? icon, Sprite? currencyIcon)
    {
        (Icon.Sprite, CurrencyIcon.Sprite) = (icon, currencyIcon);
        // The small icon shows only when it differs from the large one: with the same sprite in
        // both places, or no currency sprite, it is hidden.
        CurrencyIcon.SceneObject.SetActive(currencyIcon != null && currencyIcon != icon);
    }
}
