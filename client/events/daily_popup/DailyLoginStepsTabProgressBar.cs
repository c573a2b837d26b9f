/*
 * Draws a ring that fills with the day's steps and changes colour at the goal; Setup stores the
 * goal and redraws, and UpdateDisplay redraws for each new step count.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The ring that shows the day's steps against the goal.</summary>
public class DailyLoginStepsTabProgressBar : Component, ILayout<DailyLoginStepsTabProgressBar>
{
    private const float Diameter = 400;
    private const float RingWidth = 44;

    internal Image fill = null!;
    internal Label amountText = null!;
    internal Color completeColor = Palette.Sun;
    internal Color incompleteColor = Palette.Teal;

    private int goalSteps;

    public static Element Layout(DailyLoginStepsTabProgressBar v) => Ui.Layer(
        Parts.Arc(Palette.Sand, 1, RingWidth).Fill(),
        Parts.Arc(v.incompleteColor, 0, RingWidth).As(out v.fill).Fill(),
        Ui.Column(Parts.Icon("steps", Palette.Teal, 56), Ui.Text("", Look.Title with { Size = 44 }).As(out v.amountText), Ui.Space(24))
            .AlignTo(Align.Center).Gap(8).Fill()
    ).Size(Diameter, Diameter);

    public void Setup(int goalSteps)
    {
        this.goalSteps = goalSteps;
        // A new goal changes the filled share even when the steps do not, so the ring is redrawn
        // from the stored count.
        UpdateDisplay(DataStore.GetOrDefault(DataPaths.StepCountingDisplaySteps, 0));
    }

    public void UpdateDisplay(int currentSteps)
    {
        // The cast avoids integer division, which would give 0 right up to the goal. 4000 of 8000
        // steps fill half; 10000 fill the whole ring, while the label still reads 10000/8000.
        fill.FillAmount = Math.Min((float)currentSteps / goalSteps, 1);
        fill.Color = currentSteps < goalSteps ? incompleteColor : completeColor;
        amountText.Text = $"{currentSteps}/{goalSteps}";
    }
}
