namespace Trailvex.Client.UI;

/// <summary>A panel type with a display time and a rule for overlapping toasts.</summary>
public class ToastPanelType : PanelType
{
    [Authored] internal float displayTime = 2;
    [Authored] internal Behaviour repeatedBehaviour;

    /// <summary>Seconds that the toast stays, not counting its slide in and out.</summary>
    public float DisplayTime => displayTime;

    /// <summary>What a toast of this type does when another toast is showing.</summary>
    public Behaviour RepeatedBehaviour => repeatedBehaviour;

    public enum Behaviour
    {
        /// <summary>Replaces the other toast.</summary>
        Destroy = 0,

        /// <summary>Is pushed on top of the other toast.</summary>
        Ignore = 1,
    }
}
