namespace Trailvex.Engine;

/// <summary>The simulated phone's mail app: a mail arrives as a banner that opens it.</summary>
public static class MailApp
{
    private const int BannerSeconds = 20;
    private const string Close = "Back to the game";
    private const string Open = "Open link";
    private const string Copy = "Copy link";

    /// <summary>May be called from any thread.</summary>
    /// <param name="link">The address in <paramref name="text"/> that the reader can open.</param>
    public static void Deliver(string subject, string text, string link) => Loop.Post(() =>
        Device.Screen.ShowOtherAppBanner("New e-mail", $"{subject}. Tap to read.", BannerSeconds, () => Read(subject, text, link).Forget()));

    /// <summary>The game loses the focus while the mail is open, and gets it back afterwards.</summary>
    private static async FrameTask Read(string subject, string text, string link)
    {
        string[] choices = [Close, Open, Copy];
        var shown = text.Replace(link, new Uri(link).GetLeftPart(UriPartial.Path));
        GameLoop.TellFocus(false);
        while (choices[await Device.Screen.Ask(subject, shown, choices)] is not Close and var choice)
        {
            if (choice == Open)
                Device.App.OpenUrl(link);
            else
            {
                Device.Phone.Clipboard = link;
                Device.Screen.ShowToast("Link copied.");
            }
        }
        GameLoop.TellFocus(true);
    }
}
