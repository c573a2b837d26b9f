using Microsoft.AspNetCore.Http;

namespace Trailvex.Server;

/// <summary>The frame and the security headers of every page that the service shows in a browser.</summary>
internal static class WebPage
{
    private const string Head = """
        <!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>Trailvex</title>
        <body style="font:18px/1.45 sans-serif;max-width:34em;margin:3em auto;padding:0 1em;background:#FFF6E5;color:#12292D"><h1><i>Trailvex</i></h1>
        """;

    /// <param name="html">Null answers 404.</param>
    public static Task Write(HttpResponse response, string? html)
    {
        response.StatusCode = html is null ? StatusCodes.Status404NotFound : StatusCodes.Status200OK;
        response.ContentType = "text/html; charset=utf-8";
        response.Headers["Referrer-Policy"] = "no-referrer";
        response.Headers["Content-Security-Policy"] = "default-src 'none'; style-src 'unsafe-inline'; form-action 'self'; frame-ancestors 'none'";
        return response.WriteAsync(Head + (html ?? "There is nothing here."));
    }
}
