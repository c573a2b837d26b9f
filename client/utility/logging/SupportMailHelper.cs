/*
 * Assembles subject, text and attachments for Device.Share.Mail. The single-attachment overload
 * wraps its path in a list for the other, which drops blank paths.
 */
namespace Trailvex.Client.Utility;

/// <summary>Opens e-mails to player support.</summary>
public static class SupportMailHelper
{
    private const string ChooserTitle = "Choose an app to send email to Kelvadi Games Support Team";

    /// <summary>
    /// Counts to hundredths of a second; calls within the same hundredth get the same number.
    /// </summary>
    public static string GenerateTicketNumber() => $"QZ{Time.UtcNow:yyyyMMddHHmmssff}";

    public static void ComposeMessage(string shareEmail, string shareSubject, string shareText, string? shareAttachment) =>
        ComposeMessage(shareEmail, shareSubject, shareText, [shareAttachment]);

    public static void ComposeMessage(string shareEmail, string shareSubject, string shareText, List<string?> folders) => Device.Share.Mail(
        shareEmail,
        new(shareSubject + GenerateTicketNumber(), shareText, Files: [.. folders.Where(path => !string.IsNullOrWhiteSpace(path))!]),
        ChooserTitle);
}
