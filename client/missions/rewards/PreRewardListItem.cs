/*
 * Shows one reward as either an item's picture or a small icon with an amount. Layout builds both
 * halves, and the Show methods switch between them before filling the one in use. Sprites that
 * must be loaded are cleared first, so a reused row doesn't show its former picture while the new
 * one loads.
 */
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>Either the picture of an item, or a small icon with an amount.</summary>
public class PreRewardListItem : RewardListItem, ILayout<PreRewardListItem>
{
    internal Image Icon = null!;
    internal Image CurrencyIcon = null!;
    internal Label Quantity = null!;

    /// <summary>Holds the small icon and the amount.</summary>
    internal SceneObject CurrencyBar = null!;

    public static Element Layout(PreRewardListItem v)
    {
        var bar = Ui.Row(Ui.Image().As(out v.CurrencyIcon).Size(32, 32), Ui.Text("", Look.Strong).As(out v.Quantity)).AlignTo(Align.Left).Gap(6);
        v.CurrencyBar = bar.Object;
        return Ui.Row(Ui.Image().As(out v.Icon).Size(48, 48), bar).AlignTo(Align.Center).Back(Look.Well).Padding(12, 0).Size(0, 64);
    }

    internal void ShowAmount(int quantity, Sprite? icon)
    {
        SetShowsItem(false);
        (Quantity.Text, CurrencyIcon.Sprite) = ($"+{quantity}", icon);
    }

    internal void ShowAmount(int quantity, SpriteAssetReference? icon)
    {
        // The cast selects the Sprite overload, which sets the text and empties the icon until the
        // reference has loaded.
        ShowAmount(quantity, (Sprite?)null);
        WhenLoaded(icon, sprite => CurrencyIcon.Sprite = sprite);
    }

    internal void ShowItem(BaseItem item)
    {
        SetShowsItem(true);
        Icon.Sprite = null;
        WhenLoaded(item.ImageReference, sprite => Icon.Sprite = sprite);
    }

    /// <summary>
    /// Switches both halves together, so after a call exactly one of them is active.
    /// </summary>
    private void SetShowsItem(bool showsItem)
    {
        Icon.SceneObject.SetActive(showsItem);
        CurrencyBar.SetActive(!showsItem);
    }
}
