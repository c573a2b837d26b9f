namespace Trailvex.Client.UI;

/// <summary>The panel type of a toast.</summary>
public class ToastPanelType : PanelType
{
    [Authored] internal float displayTime = 2;
    [Authored] internal Behaviour repeatedBehaviour;

    /// <summary>Seconds that the toast stays, after it has come in and before it goes.</summary>
    public float DisplayTime => displayTime;

    /// <summary>What a toast of this type does to the one that it finds on the screen.</summary>
    public Behaviour RepeatedBehaviour => repeatedBehaviour;

    public enum Behaviour
    {
        /// <summary>Takes its place.</summary>
        Destroy = 0,

        /// <summary>Comes on top of it.</summary>
        Ignore = 1,
    }
}
