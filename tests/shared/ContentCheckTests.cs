/*
 * Fails if the store's check of the content reports anything, and shows the reports line by line.
 */
using Trailvex.Engine;

namespace OskelShared.Tests;

public class ContentCheckTests
{
    [Fact]
    public void Every_asset_loads_and_has_nothing_to_complain_about() =>
        Assert.Equal("", string.Join('\n', GameContent.Store.CheckAll()));
}
