using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

/// <summary>Opens mails to the people who help players.</summary>
public static class SupportMailHelper
{
    private const string ChooserTitle = "Choose an app to send email to Kelvadi Games Support Team";

    public static string GenerateTicketNumber() => $"QZ{Time.UtcNow:yyyyMMddHHmmssff}";

    public static void ComposeMessage(string shareEmail, string shareSubject, string shareText, string? shareAttachment) =>
        ComposeMessage(shareEmail, shareSubject, shareText, [shareAttachment]);

    public static void ComposeMessage(string shareEmail, string shareSubject, string shareText, List<string?> folders) => Device.Share.Mail(
        shareEmail,
        new(shareSubject + GenerateTicketNumber(), shareText, Files: [.. folders.Where(path => !string.IsNullOrWhiteSpace(path))!]),
        ChooserTitle);
}
