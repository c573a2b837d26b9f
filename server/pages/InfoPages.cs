using Microsoft.AspNetCore.Http;

namespace Trailvex.Server;

/// <summary>Serves the terms, the privacy policy and the credits: the HTML files of this folder.</summary>
internal static class InfoPages
{
    public static async Task Serve(HttpContext context)
    {
        await using var page = typeof(InfoPages).Assembly.GetManifestResourceStream("pages" + context.Request.Path.Value);
        using var reader = page is null ? null : new StreamReader(page);
        await WebPage.Write(context.Response, reader?.ReadToEnd());
    }
}
