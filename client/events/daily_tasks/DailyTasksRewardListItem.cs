using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>A card with one reward for finishing all daily tasks.</summary>
public class DailyTasksRewardListItem : RewardListItem, ILayout<DailyTasksRewardListItem>
{
    internal const float Height = 116;

    /// <summary>The icon of the gear's role.</summary>
    internal Image extraIcon = null!;
    internal Image icon = null!;
    internal Label quantity = null!;

    public static Element Layout(DailyTasksRewardListItem v) => Ui.Layer(
        Ui.Image().As(out v.icon).Size(56, 56).Place(Align.Top, 0, -12),
        Parts.Name("", Look.Heading.At(Align.Center)).As(out v.quantity).Fill(8, 72, 8, 8),
        Ui.Image().As(out v.extraIcon).Set(sign => sign.Color = Palette.InkSoft).Size(26, 26).Place(Align.TopLeft, 12, -12)
    ).Back(Look.Card);

    /// <summary>Empties a card that comes from the pool.</summary>
    public override void OnPoolableSpawned()
    {
        base.OnPoolableSpawned();
        (icon.Sprite, quantity.Text) = (null, "");
        ShowRole(null);
    }

    /// <summary>Writes the amount after the first sprite of the set.</summary>
    internal void ShowQuantity(int amount, SpriteSheet? sprites) => quantity.ShowWithIcon($"{amount}", sprites);

    internal void ShowRole(Role? role)
    {
        extraIcon.Sprite = role?.Icon;
        extraIcon.SceneObject.SetActive(role != null);
    }
}
