/*
 * Builds the common row of the quest hub and sets its state. BuildRow creates the elements and
 * stores them in the fields that ShowPortrait and ShowState write to, so it has to run before
 * either. A derived row returns BuildRow from its layout and supplies the click action through
 * OnSelected.
 */
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>Base of the rows that open a quest line or the daily tasks: a portrait, a title, and a highlight while a reward waits.</summary>
public abstract class QuestHubListItem : RewardListItem
{
    internal Label Title = null!;
    internal Image Portrait = null!;
    internal Shape Background = null!;
    internal Outline NewBoarder = null!;
    internal Color NewTint = Palette.Card;
    internal SceneObject UnreadBanner = null!;
    internal SceneObject CompletedBanner = null!;
    internal SceneObject ViewQuest = null!;
    internal SceneObject ViewQuestReward = null!;

    public abstract void OnSelected();

    internal void ShowPortrait(SpriteAssetReference? portrait) => WhenLoaded(portrait, sprite => Portrait.Sprite = sprite);

    /// <summary>
    /// Sets each part both on and off, because a pooled row may still carry the state of its former
    /// entry. Completed wins over unread: with all three flags true the row has the outline, the
    /// tint, the gift and the completed card, but no "New" tag.
    /// </summary>
    internal void ShowState(bool hasReward, bool isUnread, bool isCompleted)
    {
        NewBoarder.Enabled = hasReward;
        Background.Color = hasReward ? NewTint : Color.White;
        UnreadBanner.SetActive(isUnread && !isCompleted);
        CompletedBanner.SetActive(isCompleted);
        ViewQuest.SetActive(!hasReward);
        ViewQuestReward.SetActive(hasReward);
    }

    /// <param name="portraitGround">The colour behind the portrait.</param>
    private protected Element BuildRow(Color portraitGround)
    {
        var unread = Parts.Tag("New", Palette.Berry).Place(Align.TopLeft, 12, 8);
        var completed = Ui.Layer(Parts.Icon("check", Palette.Teal, 34).Place(Align.Right, -58)).Back(Look.DoneCard).Fill();
        var arrow = Parts.Icon("forward", Palette.InkSoft, 32).Place(Align.Right, -4);
        // Arrow and gift share one slot of 72 by 72, and ShowState keeps exactly one of them
        // active.
        var gift = Ui.Layer(Parts.Icon("gift", Palette.Ink, 32).Place(Align.Center)).Back(Look.Main).Size(64, 64).Place(Align.Right, 0, 3);
        (UnreadBanner, CompletedBanner, ViewQuest, ViewQuestReward) = (unread.Object, completed.Object, arrow.Object, gift.Object);
        // The completed card comes first so that it lies behind portrait and title, and the tag
        // comes last so that it lies over them.
        return Ui.Layer(
                completed,
                Ui.Row(
                    Ui.Layer(Ui.Image().As(out Portrait).Fill()).Back(new(portraitGround, 16)).Clip().Size(92, 92),
                    Parts.Name("", Look.Heading).Set(title => title.MaxLines = 2).As(out Title).Flex(),
                    Ui.Layer(arrow, gift).Size(72, 72)
                ).AlignTo(Align.Left).Padding(14, 0).Gap(16).Fill(),
                unread)
            .Back(Look.Card).Size(0, 116).OnClick(OnSelected).Heard().ClaimOutline(out NewBoarder)
            .To<Shape>().As(out Background);
    }
}
