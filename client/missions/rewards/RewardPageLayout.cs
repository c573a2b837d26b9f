using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>The look of a page that shows one reward.</summary>
internal static class RewardPageLayout
{
    /// <summary>A picture, the reward's name, and what there is to say about it. It covers the earlier pages, which stay below.</summary>
    public static Element Page(Action onNext, Element picture, out Label rewardName, params Element[] details) => Ui.Layer(
        Ui.Shape(Look.NightBar).Fill(),
        Ui.Column([
            Ui.Space(),
            Ui.Layer(picture.Size(240, 240).Place(Align.Center)).Back(Look.DarkCard).Size(0, 320),
            Parts.Name("", Look.Hero.On(Palette.Paper).At(Align.Center)).As(out rewardName),
            .. details,
            Ui.Space(),
            Parts.MainButton("Next", onNext).OnBackKey(),
        ]).Gap(24).Padding(24, 48).Fill().With(out PanelMotion _)).Fill();

    /// <summary>A large figure, with a small picture of what it counts.</summary>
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
}
