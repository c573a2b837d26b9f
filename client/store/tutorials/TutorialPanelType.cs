using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>The panel type of a screen with tutorials, in order of priority.</summary>
public class TutorialPanelType : PanelType
{
    public Tutorial[] Tutorials = [];

    public bool HasTutorials => true;
}
