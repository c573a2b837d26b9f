using Trailvex.Client.Host;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>Base of the lists whose rows show the tasks of a daily event.</summary>
public abstract class DailyTaskListHandlerBase : ListHandler
{
    internal Sprite playerExpSprite = Assets.Get<Sprite>("art/tokens/xp");

    /// <summary>The event of the last row that was made.</summary>
    private protected GameEventDetail? gameEvent;

    private ILog Log => LogManager.GetLogger(GetType().Name);

    /// <summary>Gives the image of a row the reward's icon, at once or when it has loaded.</summary>
    /// <exception cref="UnhandledGameStateException">There is no icon for this kind of reward.</exception>
    public void SetupRewardSprite(Image icon, BaseReward baseReward)
    {
        var kind = baseReward.GetType().Name;
        switch (baseReward)
        {
            case GearExpReward { Gear: GearValue { TheValue: { } gear } }:
                Load(gear.SparksItem?.ImageReference);
                break;
            case VirtualCurrencyReward { Currency: VirtualCurrencyValue { TheValue: { } currency } }:
                Load(currency.IconManyReference);
                break;
            case ItemReward reward when reward.Item.AsItem() is { } item:
                Load(item.ImageReference);
                break;
            case ItemReward:
                Log.Warn($"{nameof(ItemReward)} has a null item. Cannot setup icon with item sprite! "
                    + $"Defaulting to using '{nameof(playerExpSprite)}' sprite as the reward sprite!");
                icon.Sprite = playerExpSprite;
                break;
            case PlayerExpReward:
                icon.Sprite = playerExpSprite;
                break;
            default:
                Log.Warn($"{kind} is an unsupported player reward type and is not supported. "
                    + $"Defaulting to using the '{nameof(playerExpSprite)}' sprite as the reward sprite.");
                throw new UnhandledGameStateException($"{kind} is marked as supported, but it not implemented!");
        }

        void Load(SpriteAssetReference? picture) =>
            icon.SceneObject.GetComponentInParent<RewardListItem>()!.WhenLoaded(picture, sprite => icon.Sprite = sprite);
    }

    /// <summary>The task's points, but no more than the tier asks for.</summary>
    private protected static void ShowProgress(Label amount, Image wheel, GameEventTaskDetail task, int tier)
    {
        var isComplete = EventsController.IsTaskComplete(task, tier);
        amount.Text = $"{(isComplete ? EventsController.GetPointsRequiredForTaskComplete(task, tier) : task.Points)}";
        wheel.FillAmount = isComplete ? 1 : EventsController.GetTaskCompletionRatio(task, tier);
    }

    private protected void ShowReward(Label amount, Image icon, BaseReward reward)
    {
        amount.Text = $"{reward.Quantity.AsIntOrZero()}";
        SetupRewardSprite(icon, reward);
    }
}
