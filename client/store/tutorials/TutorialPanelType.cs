using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>A screen with tutorials, the most important one first.</summary>
public class TutorialPanelType : PanelType
{
    public Tutorial[] Tutorials = [];

    public bool HasTutorials => true;
}
