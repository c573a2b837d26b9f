namespace Trailvex.Client.PlayerScreens;

/// <summary>Holds the progress towards the next player level, and notifies the bars that show it.</summary>
public class PlayerLevelProgress : Component
{
    /// <summary>Raised with the new value when it differs from the old one.</summary>
    public event Action<float>? OnProgressValueUpdated;

    /// <summary>Normally from 0 to 1. Not clamped here: the bars clamp it.</summary>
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
