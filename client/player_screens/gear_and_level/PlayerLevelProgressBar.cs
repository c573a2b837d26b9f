namespace Trailvex.Client.PlayerScreens;

/// <summary>Draws a player's progress towards the next level.</summary>
public class PlayerLevelProgressBar : Component
{
    internal PlayerLevelProgress playerLevelProgress = null!;
    internal Image? progressFillBar;

    protected override void OnEnable() => Show(playerLevelProgress.ProgressValue);

    protected override void Start()
    {
        playerLevelProgress.OnProgressValueUpdated += Show;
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
