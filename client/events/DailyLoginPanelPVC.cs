using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The popup of the day: login rewards, tasks and steps.</summary>
public class DailyLoginPanelPVC : KelvadiPVCBehaviour<PanelView>
{
    public bool finishWithContinue;

    /// <summary>The player has gone on to a reward or a task.</summary>
    public bool finishWithStop;
}
