/*
 * Builds the quest line screen: a top bar, the story area, and a sheet with tasks, rewards and the
 * claim button that starts over the story's lower edge. Layout calls Story and Rewards for their
 * parts, and all three store the created elements in the view's fields. Texts and lists start
 * empty; QuestLinePVC fills them on each appearance.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

[Template("ui/QuestLine")]
public partial class QuestLinePV : ILayout<QuestLinePV>
{
    /// <summary>
    /// Also the top edge of the sheet. The story is made 290 + 32 = 322 high, so its last 32 units
    /// lie behind the sheet and fill the gaps at the round corners.
    /// </summary>
    private const float StoryHeight = 290;

    /// <summary>How far the sheet's round corners reach over the story's ground.</summary>
    private const float SheetOverlap = 32;

    public static Element Layout(QuestLinePV v)
    {
        var claim = Ui.Layer(Parts.MainButton("Claim reward", v.ClaimQuest, "gift").To<Button>().As(out v.Claim)).Padding(20, 20);
        // The controller hides this padded layer rather than the button, so that no empty strip
        // stays under the scroll area.
        v.ClaimButtonPadding = claim.Object;
        var quest = Ui.Column(
            Ui.Make<TaskListHandler>().As(out v.TaskListHandler).Name("Tasks"),
            Parts.Heading("Reward").As(out v.Reward),
            Rewards(v),
            Ui.Text("", Look.Note.At(Align.Center)).As(out v.ClosingNote)
        ).Padding(20, 22).Gap(22);
        return Parts.Screen(
            Parts.TopBar(Parts.Title("").As(out v.Title), () => v.GoBack().Forget()),
            Ui.Layer(
                Story(v).Size(540, StoryHeight + SheetOverlap).Place(Align.Top),
                Ui.Column(Ui.Scroll(out _, quest).Flex(), claim).Back(Look.Sheet).Clip().Fill(top: StoryHeight)));
    }

    private static Element Story(QuestLinePV v)
    {
        // Offsets from the bottom include SheetOverlap, because the sheet covers that part: 32 +
        // 16 puts the disc 16 above the sheet's edge.
        var check = Parts.CheckDisc().Place(Align.BottomLeft, 150, SheetOverlap + 16);
        var unread = Parts.Tag("New", Palette.Berry).Place(Align.TopRight, -32, -6);
        (v.PortraitCheckbox, v.NewStories) = (check.Object, unread.Object);
        var story = Ui.Make<StoryElementListHandler>().As(out v.StoryElementListHandler);
        // The bubble's tail is a square turned by 45 degrees. It is listed before the text bubble,
        // which therefore covers all but the corner that points to the portrait.
        return Ui.Layer(
            Ui.Shape(new(Color.White.WithAlpha(0.2f))).Size(420, 600).Place(Align.Right, 170).Set(light => light.Transform.Rotation = -14),
            Ui.Image().As(out v.Portrait).Size(220, 220).Place(Align.BottomLeft, 0, SheetOverlap),
            check,
            Ui.Shape(new(Palette.Card, 4)).Size(32, 32).Place(Align.Left, 206, 0)
                .Set(tail => (tail.Transform.Pivot, tail.Transform.Rotation) = (new(0.5f), 45)),
            Ui.Layer(Ui.Scroll(out _, story).Fill(18, 14, 14, 14)).Back(new(Palette.Card, 22)).Fill(208, 20, 16, SheetOverlap + 18),
            unread
        ).Back(new(Palette.Plum)).Clip();
    }

    private static Element Rewards(QuestLinePV v)
    {
        var grid = Ui.Grid(3, new(0, 136)).Gap(12).With(out v.RewardsListHandler);
        v.RewardsListHandler.playerExpSprite = Assets.Get<Sprite>("art/tokens/xp");
        return v.RewardsListHandler.FillWith<BaseRewardListItem>(grid);
    }
}
