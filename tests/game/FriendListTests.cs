/*
 * Seeds 200 friendships straight into the service's database, then scrolls the friends panel of a
 * running game and compares its rows with the seeded names. A pull at the top and a skip of six
 * minutes interrupt the scrolling, so a friend who was repeated, lost or out of order afterwards
 * would break the final comparison.
 */
using Trailvex.Client.Player;
using Trailvex.Client.Social;
using Trailvex.Server;

namespace Trailvex.Game.Tests;

/// <summary>A long list of friends, paged by the service.</summary>
public sealed class FriendListTests : IDisposable
{
    private readonly PlayedGame game = PlayedGame.AtHome();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Two_hundred_friends_page_in_each_once_across_a_pull_and_the_expiry()
    {
        // Three digits make text order equal numeric order, so this array is also the expected row
        // order.
        string[] names = [.. Enumerable.Range(0, 200).Select(i => $"runner {i:000}")];
        // ToList makes the lazy Select insert its rows while the write is still running.
        game.Served.Service.World.Database.Write(sql => names.Select(name => AddFriend(sql, name)).ToList());
        game.Press("FriendsTab", until: names[0]);
        var list = SceneObject.FindAny<FriendsView>()!;

        ScrollUntil(75);
        list.scrollRect.Content.AnchoredPosition = default;
        game.Host.Drag(names[0], new(0, -300));
        game.Play(2);
        // The pull must drop the 75 or more loaded rows and leave a first page of 25.
        Assert.Equal(25, list.AllEntries.Count);

        ScrollUntil(100);
        game.Skip(TimeSpan.FromMinutes(6));
        ScrollUntil(200);
        Assert.Equal(names, list.AllEntries.Cast<FriendsListItem>().Select(row => row.RelationshipDetail.DisplayName));

        void ScrollUntil(int rows) => game.PlayUntil(
            () =>
            {
                list.scrollRect.Content.AnchoredPosition += new System.Numerics.Vector2(0, list.scrollRect.Viewport.Rect.Height);
                return list.AllEntries.Count >= rows;
            },
            90);
    }

    private static string AddFriend(Sql sql, string name)
    {
        sql.Execute("INSERT INTO accounts (player, account, name, folded_name, created, last_login) VALUES ($1, $1, $1, $1, 0, 0)", name);
        var pair = new PlayerPair(sql, PlayerController.Instance.Id!, name);
        pair.Become(PlayerRelationshipType.Friends);
        pair.Save(sql);
        return name;
    }
}
