namespace Trailvex.Client.UI;

/// <summary>Which way a clip is played.</summary>
public enum PanelNavigationDirection
{
    Forward = 1,
    Reverse = -1,
}
