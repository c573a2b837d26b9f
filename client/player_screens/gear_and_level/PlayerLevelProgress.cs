namespace Trailvex.Client.PlayerScreens;

/// <summary>How far a player is towards the next level, for every bar that shows it.</summary>
public class PlayerLevelProgress : Component
{
    /// <summary>Raised with the new value when it differs from the old one.</summary>
    public event Action<float>? OnProgressValueUpdated;

    /// <summary>From 0 to 1 for display; other values are kept as they are.</summary>
    public float ProgressValue
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            NotifyProgressValueUpdated();
        }
    }

    public void NotifyProgressValueUpdated() => OnProgressValueUpdated?.Invoke(ProgressValue);
}
