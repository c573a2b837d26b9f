/*
 * Serves the pages for confirming an address and choosing a password. A request other than POST
 * only shows the form and leaves the token alone. The forms name no action, so the browser posts
 * to the same URL, with the token still in its query, and that POST does the work. Unknown paths
 * pass null to WebPage.Write.
 */
using Microsoft.AspNetCore.Http;

namespace Trailvex.Server;

/// <summary>The pages that links in mails open. Each asks for a click before it acts, because mail scanners follow links too.</summary>
internal sealed class MailPages(ServerWorld world)
{
    private const string ConfirmForm = """<form method="post"><button>Confirm my address</button></form>""";
    /// <summary>
    /// The length limits repeat those in Passwords, which checks again on the server; change both
    /// together.
    /// </summary>
    private const string PasswordForm =
        """<form method="post"><input type="password" name="password" minlength="8" maxlength="128" autocomplete="new-password" required>"""
        + """ <button>Set password</button></form>""";

    public async Task Serve(HttpContext context)
    {
        var isPost = HttpMethods.IsPost(context.Request.Method);
        var token = context.Request.Query["token"].ToString();
        var text = (context.Request.Path.Value, isPost) switch
        {
            ("/mail/verify", false) => ConfirmForm,
            ("/mail/verify", true) => await Verification.Confirm(world, token) ? "Your address is confirmed. See you on the road." : TooOld,
            ("/mail/recover", false) => PasswordForm,
            ("/mail/recover", true) => await SetPassword(context, token),
            _ => null,
        };
        await WebPage.Write(context.Response, text);
    }

    private const string TooOld = "This link has been used or is too old. Ask for a new one in the game.";

    private async Task<string> SetPassword(HttpContext context, string token)
    {
        // Reading a form from a body of another type would throw, so such a POST just gets the
        // form again.
        if (!context.Request.HasFormContentType)
            return PasswordForm;
        var form = await ReadForm(context.Request);
        try
        {
            var password = form["password"].ToString().Trim(); // the game trims it at each login
            return await Recovery.SetPassword(world, token, password) ? "Your new password is set. Log in with it in the game." : TooOld;
        }
        catch (Refusal refusal)
        {
            // A refused password doesn't use up the link, because Recovery hashes before it takes
            // the token. The form can be sent again.
            return $"{refusal.Message}{PasswordForm}";
        }
    }

    private static async Task<IFormCollection> ReadForm(HttpRequest request)
    {
        try
        {
            return await request.ReadFormAsync();
        }
        catch (Exception error) when (error is InvalidDataException or (IOException and not BadHttpRequestException))
        {
            // Makes unreadable form data the client's error. BadHttpRequestException is itself an
            // IOException, so the filter lets it through with its own status.
            throw new BadHttpRequestException("The form can't be read.", error);
        }
    }
}
