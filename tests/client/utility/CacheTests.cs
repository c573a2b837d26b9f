/*
 * Exercises the expiry of CachedList against the clock that TestHost steps, and the paging of
 * Pager, which gathers fetched pages into one list without duplicates.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class CacheTests : IDisposable
{
    private readonly TestHost game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_cached_list_expires_after_its_lifetime_and_a_cleared_one_after_twice_that()
    {
        var invitations = new CachedList<string>(10);
        game.Step(5);
        invitations.Add("from Wren");
        // Add at 5 restarted the lifetime, so the list lives until 15; Remove at 14 doesn't extend
        // it.
        game.Step(9);
        invitations.Remove("from Wren");
        Assert.True(invitations.IsValid());
        game.Step(1);
        Assert.False(invitations.IsValid());

        invitations.Clear();
        // Clearing doubles the lifetime of 10, so the list is still valid after 19 and expires at
        // 20.
        game.Step(19);
        Assert.True(invitations.IsValid());
        game.Step(1);
        Assert.False(invitations.IsValid());
    }

    [Fact]
    public void A_pager_keeps_the_pages_that_have_come()
    {
        var friends = new Pager<int>(3, "second", 8, [1, 2, 3]);
        Assert.False(friends.TryGetCachedPage(1, out _));

        // The 3 is already listed and is dropped, which leaves 4, 5 and 6 as the page at index 1.
        friends.AddNewPage("third", 8, [3, 4, 5, 6]);

        // Page 0 hands out the whole list gathered so far, not just the first three entries.
        Assert.True(friends.TryGetCachedPage(0, out var all));
        Assert.Equal([1, 2, 3, 4, 5, 6], all);
        Assert.True(friends.TryGetCachedPage(1, out var second));
        Assert.Equal([4, 5, 6], second);
        Assert.Equal(("third", 1u, 8), (friends.Token, friends.CurrentPage, friends.TotalCount));
        Assert.True(friends.IsValid(3));
        Assert.False(friends.IsValid(4));
    }

    [Fact]
    public void A_pager_counts_what_is_added_and_removed_here()
    {
        var blocked = new Pager<string>(25);
        Assert.True(blocked.TryGetCachedPage(0, out var none));
        Assert.Empty(none);

        blocked.AddRange(["Ann", "Ben"]);
        blocked.AddUnique("Ben");
        blocked.AddUnique("Cid");
        // Removing an unlisted name still lowers the total, so it ends at 2 beside three listed
        // names.
        blocked.Remove("on a later page");

        Assert.Equal(2, blocked.TotalCount);
        Assert.Equal(["Ann", "Ben", "Cid"], blocked.List);
    }
}
