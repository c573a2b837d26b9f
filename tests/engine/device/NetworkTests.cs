/*
 * Checks web requests against a small server on the local machine that gives one prepared answer
 * per call. Answer starts the listener, reads a whole request in the background, sends the given
 * text and returns what it has read. Meanwhile host.Run steps frames until the request under test
 * has ended, so the two sides must run at the same time.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Trailvex.Engine.Tests;

public sealed class NetworkTests : IDisposable
{
    private readonly TestHost host = new();
    /// <summary>
    /// Port 0 lets the system pick a free port. The real number is known only after Start, so
    /// Answer must be called before Address is read.
    /// </summary>
    private readonly TcpListener server = new(IPAddress.Loopback, 0);

    public void Dispose()
    {
        server.Dispose();
        host.Dispose();
    }

    [Fact]
    public void A_form_reaches_the_server_and_its_answer_comes_back_in_a_frame()
    {
        var request = Answer("HTTP/1.1 200 OK\r\nContent-Length: 5\r\n\r\nhello");
        var answer = host.Run(Device.Network.PostFormAsync(Address, new Dictionary<string, string> { ["name"] = "Ada & Bo" }));
        Assert.Equal("hello", answer);
        Assert.EndsWith("name=Ada+%26+Bo", host.Run(request.AsFrameTask()));
    }

    /// <summary>
    /// 10485761 is 10 × 1024 × 1024 + 1, one byte over 10 MB. Only the header announces it; no body
    /// is sent.
    /// </summary>
    [Theory]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 10485761\r\n\r\n")]
    [InlineData("HTTP/1.1 404 Not Found\r\nContent-Length: 0\r\n\r\n")]
    public void An_oversized_response_and_an_error_status_throw(string response)
    {
        Answer(response).Forget();
        Assert.Throws<HttpRequestException>(() => host.Run(Device.Network.GetAsync(Address)));
    }

    [Fact]
    public void Only_the_web_is_fetched() =>
        Assert.Throws<ArgumentException>(() => host.Run(Device.Network.GetAsync("file:///etc/passwd")));

    private string Address => $"http://{server.LocalEndpoint}/";

    private Task<string> Answer(string response)
    {
        server.Start();
        return Task.Run(async () =>
        {
            using var client = await server.AcceptTcpClientAsync();
            var stream = client.GetStream();
            var request = new StringBuilder();
            var buffer = new byte[4096];
            // A request can arrive in several pieces, with the form after the headers, so reading
            // goes on until IsComplete agrees.
            while (!IsComplete(request.ToString()))
                request.Append(Encoding.ASCII.GetString(buffer, 0, await stream.ReadAsync(buffer)));
            await stream.WriteAsync(Encoding.ASCII.GetBytes(response));
            return request.ToString();
        });
    }

    /// <summary>
    /// Without a Content-Length the blank line ends the request; otherwise the body must have the
    /// stated length. ASCII decoding gives one character per byte, so "name=Ada+%26+Bo" is complete
    /// at 15.
    /// </summary>
    private static bool IsComplete(string request)
    {
        var parts = request.Split("\r\n\r\n");
        if (parts.Length < 2)
            return false;
        var length = parts[0].Split("Content-Length: ");
        return length.Length == 1 || parts[1].Length >= int.Parse(length[1].Split("\r\n")[0]);
    }
}
