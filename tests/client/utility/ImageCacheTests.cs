/*
 * Runs the image cache against a fake network set as Device.Network, so that each lookup can be
 * judged by the number of requests it causes. The test's host runs every GetSprite task to its
 * end, first while the network has nothing to serve and then with a picture. Initializing the
 * cache again ends the test, since that must empty it.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public class ImageCacheTests
{
    [Fact]
    public void A_picture_is_downloaded_once_and_a_failure_is_tried_again()
    {
        var cache = new ImageCacheController();
        using var game = new TestGame(cache, new ImageCacheService());
        var web = new Web();
        Device.Network = web;

        Assert.Null(game.Host.Run(cache.GetSprite("gear", "https://example.com/gear.svg")));
        web.Picture = "<svg xmlns='http://www.w3.org/2000/svg' width='8' height='8'/>"u8.ToArray();
        // The failure before was not cached, so the same name leads to a second request.
        var sprite = game.Host.Run(cache.GetSprite("gear", "https://example.com/gear.svg"));

        Assert.NotNull(sprite);
        // The name alone finds a cached sprite, so the URL may be null.
        Assert.Same(sprite, game.Host.Run(cache.GetSprite("gear", null)));
        Assert.Same(sprite, cache.GetSpriteIfDownloaded("gear"));
        // One failed and one successful download; the two lookups after them added no request.
        Assert.Equal(2, web.Requests);
        Assert.Null(game.Host.Run(cache.GetSprite(null)));
        cache.Initialize();
        Assert.Null(cache.GetSpriteIfDownloaded("gear"));
    }

    /// <summary>A fake network that counts requests and serves one picture, or none.</summary>
    private class Web : INetwork
    {
        public byte[]? Picture;
        public int Requests;

        public Reachability Reachability => Reachability.Local;
        public NetworkStatus Status => NetworkStatus.Verified;

        public FrameTask<byte[]> GetAsync(string url, CancellationToken token = default)
        {
            Requests++;
            // The exception leaves GetAsync itself instead of sitting in the returned task, after
            // the request has been counted.
            return FrameTask<byte[]>.FromResult(Picture ?? throw new HttpRequestException("Nothing there."));
        }

        public void VerifyAgain() => throw new NotSupportedException();
        public FrameTask<int> PingAsync(string host) => throw new NotSupportedException();
        public FrameTask<string> PostFormAsync(string url, IReadOnlyDictionary<string, string> form) => throw new NotSupportedException();
    }
}
