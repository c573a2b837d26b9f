using Trailvex.Client.Host;
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The rewards for finishing all daily tasks. Their values are evaluated against the event.</summary>
public class DailyTasksRewardListHandler : ListHandler, ILayout<DailyTasksRewardListHandler>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(DailyTasksRewardListHandler));
    private static readonly Type[] supportedBaseRewards = [typeof(ItemReward), typeof(GearExpReward), typeof(VirtualCurrencyReward), typeof(PlayerExpReward)];

    internal Sprite playerExpSprite = null!;
    internal SpriteSheet playerExpSpriteAsset = null!;

    /// <summary>The picture of an unlocked mission, which is none of the supported kinds of reward.</summary>
    internal Sprite missionUnlockSprite = Assets.Get<Sprite>("art/map/pin");

    public static Element Layout(DailyTasksRewardListHandler v)
    {
        (v.playerExpSprite, v.playerExpSpriteAsset) = (Assets.Get<Sprite>("art/tokens/xp"), Assets.Get<SpriteSheet>("text-sprites/Experience"));
        return v.FillWith<DailyTasksRewardListItem>(Ui.Grid(3, new(0, DailyTasksRewardListItem.Height)).Gap(12));
    }

    /// <summary>Adds the card at once and fills it when its values and pictures are there, unless it is back in the pool by then.</summary>
    /// <exception cref="UnhandledGameStateException">A value of the reward can't be evaluated against an event.</exception>
    public async FrameTask CreateOrUpdateFromPool(GameEventDetail detail, BaseReward baseReward)
    {
        var kind = baseReward.GetType();
        if (!supportedBaseRewards.Contains(kind))
        {
            log.Error($"Reward Type: {kind.Name} is not supported and will not be displayed.");
            return;
        }

        var row = (DailyTasksRewardListItem)CreateOrUpdateFromPool();
        var use = row.TimesDespawned;
        var amount = (await Evaluate(baseReward.Quantity)).AsIntOrZero();
        var subject = baseReward switch
        {
            GearExpReward reward => await Evaluate(reward.Gear),
            VirtualCurrencyReward reward => await Evaluate(reward.Currency),
            ItemReward reward => await Evaluate(reward.Item),
            _ => null,
        };
        log.Info($"{(baseReward is PlayerExpReward ? "<color=#FFFF00>[EXP]</color> " : "")}Reward is Type: {kind.Name}. Quantity {amount}");

        var look = await LoadLook(baseReward, subject);
        if (look == null || !row.IsCurrentUse(use))
            return;
        row.ShowQuantity(amount, look.Sprites);
        if (look.IsUnlock)
            row.quantity.Text = "UNLOCKED!";
        row.icon.Sprite = look.Icon;
        row.ShowRole(look.Role);

        ValueTask<IValue?> Evaluate(IValue? value) => value is IValue<IEternalGameEventContext> readable
            ? readable.ProvideValueAsync(detail)
            : throw new UnhandledGameStateException($"{kind.Name} is marked as supported, but it not implemented!");
    }

    /// <summary>Null when the gear or currency of the reward doesn't resolve.</summary>
    /// <param name="subject">The evaluated gear, currency or item of the reward.</param>
    private async FrameTask<RewardLook?> LoadLook(BaseReward reward, IValue? subject)
    {
        switch (reward)
        {
            case GearExpReward when subject.AsGear() is { } gear:
                return new(await (gear.SparksItem?.SpriteAssetReference).LoadIfAny(), await gear.ImageReference.LoadIfAny(), gear.Role);
            case VirtualCurrencyReward when subject is VirtualCurrencyValue { TheValue: { } currency }:
                var (sprites, icon) = await FrameTask.WhenAll(currency.SpriteAssetReference.LoadIfAny(), currency.IconManyReference.LoadIfAny());
                return new(sprites, icon);
            case ItemReward when subject.AsGear() is { } gear:
                return new(null, await gear.ImageReference.LoadIfAny(), gear.Role, IsUnlock: true);
            case ItemReward when subject.AsItem() is { } item:
                return new(await item.SpriteAssetReference.LoadIfAny(), await item.ImageReference.LoadIfAny());
            case ItemReward:
                return new(null, playerExpSprite);
            case PlayerExpReward:
                return new(playerExpSpriteAsset, playerExpSprite);
            default:
                return null;
        }
    }

    private sealed record RewardLook(SpriteSheet? Sprites, Sprite? Icon, Role? Role = null, bool IsUnlock = false);
}
