/*
 * Draws one reward of a chest as a button with picture, amount and name, and reports a tap to the
 * chest's view. Initialize binds the slot to an option and writes the name and a plain amount at
 * once; pictures and text sprites that are loaded by reference follow later. The id in
 * rewardChoiceId serves both ends: it goes back with a tap, and it tells a late asset whether the
 * slot still shows the same option.
 */
using Trailvex.Client.Host;
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>One reward that a chest offers.</summary>
public class TreasureChoiceItem : Component, ILayout<TreasureChoiceItem>
{
    internal SceneObject itemInfo = null!;
    internal Image itemIcon = null!;
    internal Label itemAmountText = null!;
    internal Label xpOrCurrencyAmountText = null!;
    internal Label rewardName = null!;
    /// <summary>
    /// Fetched along with the slot, so player experience needs no callback. If it is null, the
    /// amount stays a plain number.
    /// </summary>
    internal SpriteSheet? playerXpSpriteAsset = Assets.Get<SpriteSheet>("text-sprites/Experience");

    private TreasureChestRewardPV view = null!;
    private string rewardChoiceId = "";

    public static Element Layout(TreasureChoiceItem v)
    {
        var amount = Look.Title.At(Align.Center) with { Size = 32 };
        var itemInfo = Ui.Layer(Ui.Text("", amount).As(out v.itemAmountText));
        v.itemInfo = itemInfo.Object;
        return Ui.Button(v.OnClick, Ui.Column(
            Ui.Image().As(out v.itemIcon).Size(84, 84),
            itemInfo,
            Parts.Name("", amount).As(out v.xpOrCurrencyAmountText).Size(122, 0),
            Ui.Text("", Look.Small.At(Align.Top)).Set(label => label.MaxLines = 2).As(out v.rewardName).Size(122, 46)
        ).AlignTo(Align.Center).Gap(10)).Back(Look.Quiet).Padding(8, 18).Size(138, 236).Heard();
    }

    /// <exception cref="UnhandledGameStateException">The reward is of an unknown kind.</exception>
    public void Initialize(TreasureChestRewardPV view, string rewardId, RunReward reward)
    {
        (this.view, rewardChoiceId, itemIcon.Sprite) = (view, rewardId, null);
        // Exactly one of the two amount labels is visible: this one for items, the other for every
        // other kind.
        itemInfo.SetActive(reward is ItemRunReward);
        xpOrCurrencyAmountText.SceneObject.SetActive(reward is not ItemRunReward);
        // Gives a readable number until the sprites arrive, and removes the sprites of an option
        // shown before.
        ShowAmount(reward, null);
        switch (reward)
        {
            case CurrencyRunReward { Currency: var currency }:
                Describe(currency?.DisplayNameMany, currency?.IconManyReference);
                // Without a currency or a reference nothing is loaded, and the plain number stays.
                WhenLoaded(currency?.SpriteAssetReference, sprites => ShowAmount(reward, sprites));
                break;
            case GearExpRunReward { Gear: var gear }:
                // The name is the gear's own, but the picture is that of its sparks item.
                Describe(gear?.DisplayName, gear?.SparksItem?.ImageReference);
                WhenLoaded(gear?.SpriteAssetReference, sprites => ShowAmount(reward, sprites));
                break;
            case PlayerExpRunReward:
                (rewardName.Text, itemIcon.Sprite) = ("Experience", playerXpSpriteAsset?.Sprites[0]);
                ShowAmount(reward, playerXpSpriteAsset);
                break;
            case ItemRunReward { Item: var item }:
                // A quantity of 3 reads "x3".
                itemAmountText.Text = $"x{reward.Quantity}";
                Describe(item?.DisplayName, item?.ImageReference);
                break;
            default:
                throw new UnhandledGameStateException($"RunReward of type {reward.GetType().Name} is not supported here.");
        }
    }

    public void OnClick() => view.OnClick(rewardChoiceId);

    private void Describe(string? name, SpriteAssetReference? picture)
    {
        rewardName.Text = name ?? "";
        // Initialize has emptied the icon, so no earlier picture is seen while this one loads.
        WhenLoaded(picture, sprite => itemIcon.Sprite = sprite);
    }

    /// <summary>
    /// With a sheet, a quantity of 50 becomes "50&lt;sprite=0&gt;", which puts the sheet's sprite 0
    /// after the number. Without one the tag is left out, as it would have no sheet to draw from.
    /// </summary>
    private void ShowAmount(RunReward reward, SpriteSheet? sprites) =>
        (xpOrCurrencyAmountText.Sprites, xpOrCurrencyAmountText.Text) = (sprites, sprites == null ? $"{reward.Quantity}" : $"{reward.Quantity}<sprite=0>");

    /// <summary>Skips the callback when the slot shows another option by the time the asset has loaded.</summary>
    private void WhenLoaded<T>(AssetReferenceCached<T>? reference, Action<T> show) where T : EngineObject
    {
        // Copied to a local, because the callback would otherwise compare the field with itself.
        var option = rewardChoiceId;
        reference?.LoadAndThen(asset =>
        {
            // If the slot went from option "a" to "b" during the load, "b" differs from the copied
            // "a" and the asset is dropped. The first check covers a slot that is gone by then.
            if (this.Exists() && rewardChoiceId == option)
                show(asset);
        });
    }
}
