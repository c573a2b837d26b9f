/*
 * Builds a choice dialog from the filled-in parts of the content and carries out the choice that
 * the player makes. Sheet starts its local Offer without awaiting it, so the outcome reaches the
 * caller only through the callback. Files are not handed over directly: Keep gathers copies in one
 * folder, which is then opened, both for saving and ahead of a mail.
 */
namespace Trailvex.Engine;

/// <summary>The desktop's share sheet: copy, save, open a link or write an e-mail.</summary>
internal sealed class HostShare(HostApp app, PhoneScreen screen) : IShare
{
    private const string Copy = "Copy";
    private const string Save = "Save";
    private const string OpenLink = "Open link";
    private const string SendMail = "Mail";

    public void Sheet(ShareContent content, Action<string, string?>? done = null)
    {
        World.RequireMainThread();
        ArgumentNullException.ThrowIfNull(content);
        Offer().Forget();

        async FrameTask Offer()
        {
            // Empty parts are dropped before joining, so a text without a link gets no trailing
            // line break. With neither, the result is empty and Copy isn't offered.
            var text = string.Join('\n', new[] { content.Text, content.Url }.Where(part => !string.IsNullOrEmpty(part)));
            // Cancel has to stay first, because the end of Offer compares the choice with
            // choices[0] to report "NotShared". The index that Ask returns refers to this same
            // list.
            List<string> choices = ["Cancel"];
            if (text.Length > 0)
                choices.Add(Copy);
            if (content.Files is { Count: > 0 })
                choices.Add(Save);
            if (!string.IsNullOrEmpty(content.Url))
                choices.Add(OpenLink);
            if (!string.IsNullOrEmpty(content.EmailRecipient))
                choices.Add(SendMail);
            var choice = choices[await screen.Ask(content.Title ?? content.Subject ?? "Share", text, [.. choices])];
            switch (choice)
            {
                case Copy:
                    Device.Phone.Clipboard = text;
                    break;
                case Save:
                    app.OpenFolder(Keep(content.Files!));
                    break;
                case SendMail:
                    Mail(content.EmailRecipient!, content, SendMail);
                    break;
                case OpenLink:
                    app.OpenUrl(content.Url!);
                    break;
            }
            if (choice == choices[0])
                done?.Invoke("NotShared", null);
            else
                done?.Invoke("Shared", choice);
        }
    }

    public void Mail(string to, ShareContent content, string chooserTitle)
    {
        World.RequireMainThread();
        ArgumentException.ThrowIfNullOrEmpty(to);
        // The mailto address below carries no attachments, so the folder is opened for the player
        // to add them by hand.
        if (content.Files is { Count: > 0 } files)
            app.OpenFolder(Keep(files));
        // Escaping keeps a & or ? in the texts from being read as part of the address. Only the @
        // is put back: "a+b@c" becomes "a%2Bb@c".
        app.OpenUrl(
            $"mailto:{Uri.EscapeDataString(to).Replace("%40", "@")}"
            + $"?subject={Uri.EscapeDataString(content.Subject ?? "")}&body={Uri.EscapeDataString(content.Text ?? "")}");
    }

    /// <summary>Copies the files to a folder that the player can find, and returns that folder. Paths that don't exist are skipped.</summary>
    private string Keep(IEnumerable<string> files)
    {
        var folder = Directory.CreateDirectory(Path.Combine(app.DataPath, "Shared")).FullName;
        // A folder contributes only the files directly in it. Copies keep just their bare name, so
        // a later file replaces an earlier one of the same name.
        foreach (var file in files.SelectMany(path => Directory.Exists(path) ? Directory.GetFiles(path) : [path]).Where(File.Exists))
            File.Copy(file, Path.Combine(folder, Path.GetFileName(file)), overwrite: true);
        return folder;
    }
}
