/*
 * Keeps the subject and text of a donation message and, on a click, passes them to DeviceSharing
 * with the share URL that RewardsController holds at that moment.
 */
using Trailvex.Client.Missions;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

/// <summary>Shares a screenshot and a message about a donation.</summary>
public class AddShareToSubview : Component
{
    private const string Announcement = "I planted a meter of hedge with the Greenbank Trust.";

    internal string subject = Announcement;
    internal string text = $"{Announcement} {DeviceSharing.Tags}";

    public void OnClickShare() => DeviceSharing.ShareScreenshot(subject, text, null, RewardsController.Instance.ShareURL);
}
