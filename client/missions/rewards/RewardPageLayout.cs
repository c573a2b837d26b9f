using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>The layout of the reward pages.</summary>
internal static class RewardPageLayout
{
    /// <summary>Enough for a wide window.</summary>
    private const float StageWidth = 1080;
    private const float StageHeight = 760;

    /// <summary>From the top to the middle of the disc in the stage's drawing.</summary>
    private const float DiscCenter = 350;

    /// <summary>A picture, the reward's name, and what there is to say about it. It covers the earlier pages, which stay below.</summary>
    public static Element Page(Action onNext, Element picture, out Label rewardName, params Element[] details) => Ui.Layer(
        Stage(picture),
        Ui.Column([
            Ui.Space(640),
            Parts.Name("", Look.Hero.On(Palette.Paper).At(Align.Center)).As(out rewardName),
            .. details,
            Ui.Space(),
            Parts.MainButton("Next", onNext).OnBackKey(),
        ]).Gap(20).Padding(24, 48).Fill().With(out PanelMotion _)).Fill();

    /// <summary>A large number, with an optional icon of what it counts.</summary>
    public static Element Amount(Element? icon, Element<Label> text)
    {
        text.Set(label => label.Style = Look.Hero.On(Palette.Sun));
        return Ui.Row([.. new[] { icon?.Size(48, 48), text }.OfType<Element>()]).AlignTo(Align.Center).Gap(14);
    }

    public static Element Total(Element? icon, Element<Label> text)
    {
        text.Set(label => label.Style = Look.Label.On(Palette.Paper) with { TabularFigures = true });
        return Ui.Row([.. new[] { Ui.Text("You have", Look.Label.On(Palette.Mist)), icon?.Size(28, 28), text }.OfType<Element>()])
            .AlignTo(Align.Center)
            .Gap(10);
    }

    private static Element Stage(Element picture)
    {
        var confetti = Ui.Layer().Size(1, 1).Place(Align.Top, 0, -DiscCenter).With(out ParticleEffect papers);
        papers.Style = new([Palette.Sun, Palette.Coral, Palette.Sky, Palette.Paper], Size: 16, Burst: 60, Life: 1, Speed: 720, Gravity: -500);
        return Ui.Layer(
            Ui.Image("art/story/reward").Size(StageWidth, StageHeight).Place(Align.Top),
            confetti,
            Ui.Layer(picture.Size(260, 260).Place(Align.Center).With<Element, RewardEntrance>(entrance => entrance.confetti = papers))
                .Size(540, 2 * DiscCenter).Place(Align.Top)
        ).Back(Look.NightBar).Clip().Fill();
    }
}
