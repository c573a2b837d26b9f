/*
 * Shows a heading, a message and a portrait for the result of a fight or a gathering. The two
 * public show methods only choose the words and whether it counts as won; the private Show applies
 * them, picks the colours and fades the whole group in. The result stays visible until Hide is
 * called.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

/// <summary>Shows how the last fight or gathering has ended, until the next objective begins.</summary>
public class FightOutcome : Component, ILayout<FightOutcome>
{
    /// <summary>
    /// Shared by the portrait and the ground behind it, so that they cover the same square; the
    /// layer around them is 4 higher, 236.
    /// </summary>
    private const float PortraitSize = 232;
    private const float FadeSeconds = 0.25f;

    private CanvasGroup group = null!;
    private Label title = null!;
    private Label subtitle = null!;
    private Shape ground = null!;
    private Image portrait = null!;

    public static Element Layout(FightOutcome v) => Ui.Column(
        Parts.Name("", Look.Hero.At(Align.Center) with { Size = 42 }).As(out v.title),
        Ui.Text("", Look.Label.On(Palette.Paper).At(Align.Center)).As(out v.subtitle),
        Ui.Layer(
            Ui.Shape(new(Color.White, PortraitSize / 2)).As(out v.ground).Size(PortraitSize, PortraitSize).Place(Align.Bottom),
            Ui.Image().As(out v.portrait).Size(PortraitSize, PortraitSize).Place(Align.Bottom)
        ).Size(0, PortraitSize + 4)
    ).With(out v.group);

    /// <summary>
    /// An end state other than Completed or Failed is shown as the raider getting away, and like a
    /// failure it gets the colours of a lost fight.
    /// </summary>
    public void Show(string raider, ObjectiveState end, Sprite? picture)
    {
        var (heading, message) = end switch
        {
            ObjectiveState.Completed => ($"{raider} beaten", "Off it goes. Keep running"),
            ObjectiveState.Failed => ($"{raider} wore you out", "Catch your breath. There will be another"),
            _ => ($"{raider} got away", "There will be another"),
        };
        Show(heading, message, end == ObjectiveState.Completed, picture);
    }

    public void ShowGathering(bool isComplete, Sprite? picture)
    {
        var (heading, message) = isComplete ? ("All seeds gathered", "Keep running") : ("Some seeds went out", "There will be more");
        Show(heading, message, isComplete, picture);
    }

    public void Hide() => SceneObject.SetActive(false);

    private void Show(string heading, string message, bool isWon, Sprite? picture)
    {
        (title.Text, subtitle.Text) = (heading, message);
        (title.Color, ground.Color) = isWon ? (Palette.Sun, Palette.Teal) : (Palette.Paper, Palette.Pine);
        portrait.Sprite = picture;
        portrait.Color = Color.White.WithAlpha(isWon ? 1 : 0.4f);
        // Without a picture only the portrait is hidden; the texts and the ground still appear.
        portrait.SceneObject.SetActive(picture.Exists());
        SceneObject.SetActive(true);
        // Reset on each call, so that a result shown over an earlier one fades in from the start
        // again.
        group.Alpha = 0;
        group.TweenAlpha(1, FadeSeconds);
    }
}
