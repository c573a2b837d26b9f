/*
 * Keeps a fill image in step with a PlayerLevelProgress. Layout wires both into the component,
 * Start subscribes to value changes and OnDestroy unsubscribes. Show clamps what it receives, so
 * 1.3 draws a full bar and -0.2 an empty one.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Draws a player's progress towards the next level.</summary>
public class PlayerLevelProgressBar : Component
{
    internal PlayerLevelProgress playerLevelProgress = null!;
    internal Image? progressFillBar;

    /// <summary>A yellow bar on dark that follows <paramref name="progress"/>.</summary>
    internal static Element Layout(out PlayerLevelProgress progress, float height = 20)
    {
        var bar = Parts.Bar(Palette.Sun, out var fill, height, Palette.PineUp).With(out progress).With(out PlayerLevelProgressBar drawn);
        (drawn.playerLevelProgress, drawn.progressFillBar) = (progress, fill);
        return bar;
    }

    protected override void OnEnable() => Show(playerLevelProgress.ProgressValue);

    protected override void Start()
    {
        playerLevelProgress.OnProgressValueUpdated += Show;
        // The event reports only changes made after subscribing, so the present value has to be
        // drawn by hand.
        Show(playerLevelProgress.ProgressValue);
    }

    protected override void OnDestroy()
    {
        playerLevelProgress.OnProgressValueUpdated -= Show;
        progressFillBar = null;
    }

    private void Show(float value)
    {
        if (progressFillBar.Exists())
            progressFillBar.FillAmount = Math.Clamp(value, 0, 1);
    }
}
