/*
 * Checks pools of rows and the list handlers built on them: reuse, order among siblings, choice of
 * template by key, and scrolling from player to player. Rows are spawned from small templates
 * declared at the end of the class, and the tests look at the handler's entries, the order of
 * children and the stage's logged errors. Destroying takes effect only after a step of the host,
 * so the pool test steps before it looks again.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class ListTests : IDisposable
{
    private readonly WidgetStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_pool_hands_out_what_it_got_back_last()
    {
        var pool = new Pool(Ui.Template<Row>());
        var (first, second) = (pool.Spawn(stage.Canvas.Transform), pool.Spawn(stage.Canvas.Transform));
        pool.DespawnAll();
        Assert.False(first.SceneObject.ActiveSelf || second.SceneObject.ActiveSelf);
        // The first row comes back first, which fits DespawnAll returning rows from the newest to
        // the oldest and Spawn taking the last one returned.
        Assert.Same(first, pool.Spawn(null));
        Assert.Equal([first], pool.Spawned);

        // One row is idle in the pool and the other is in use. Both die without the pool being
        // told, so it must drop the one from Spawned and pass over the other when it spawns again.
        SceneObject.Destroy(second.SceneObject);
        SceneObject.Destroy(first.SceneObject);
        stage.Host.Step();
        Assert.Empty(pool.Spawned);
        pool.DespawnAll();
        Assert.True(pool.Spawn(null).Exists());
    }

    [Fact]
    public void A_pooled_list_is_cleared_and_a_double_release_is_rejected()
    {
        var list = ListPool<DateTime>.Get();
        list.Add(default);
        ListPool<DateTime>.Release(list);
        // The second release is logged and ignored. Had it gone in, the two Gets below would hand
        // the same list to two users.
        ListPool<DateTime>.Release(list);
        Assert.Contains(stage.Errors, text => text.EndsWith("Trying to destroy object that is already released to pool."));
        Assert.Same(list, ListPool<DateTime>.Get());
        Assert.Empty(list);
        Assert.NotSame(list, ListPool<DateTime>.Get());
    }

    /// <summary>
    /// Row 1 is placed first, then row 2 by the same rule, so modes that count from the top end up
    /// with 2 before 1. A skip of 1 from the bottom keeps Foot last; a skip of 9 is more than there
    /// are children and ends at the top.
    /// </summary>
    [Theory]
    [InlineData(ListHandler.SpawningMode.Top, 0, "2 1 Head Foot")]
    [InlineData(ListHandler.SpawningMode.Bottom, 0, "Head Foot 1 2")]
    [InlineData(ListHandler.SpawningMode.BottomSkipLast, 1, "Head 1 2 Foot")]
    [InlineData(ListHandler.SpawningMode.BottomSkipLast, 9, "2 1 Head Foot")]
    [InlineData(ListHandler.SpawningMode.TopSkipFirst, 1, "Head 2 1 Foot")]
    public void A_new_row_comes_to_its_place(ListHandler.SpawningMode mode, int skip, string order)
    {
        var list = stage.Add<ListHandler>(it => (it.ContentRoot, it.template, it.spawningMode, it.skipAmount) = (it.Transform, Ui.Template<Row>(), mode, skip));
        WidgetStage.New("Head", list.SceneObject);
        WidgetStage.New("Foot", list.SceneObject);
        for (var i = 1; i <= 2; i++)
            list.CreateOrUpdateFromPool().Name = $"{i}";
        Assert.Equal(order, string.Join(' ', Enumerable.Range(0, 4).Select(i => list.Transform.GetChild(i).Name)));

        Assert.Equal(["00000000-0000-0000-0000-000000000000"], list.AllEntries.Select(row => row.Id).Distinct());
        list.AllEntries[0].Despawn();
        // The row left over still reports Index 1 although it is now the only entry.
        Assert.Equal(1, Assert.Single(list.AllEntries).Index);
        list.DespawnAll();
        Assert.Empty(list.AllEntries);
    }

    [Fact]
    public void A_key_chooses_the_kind_of_row()
    {
        // The keys are bare instances, told apart by identity, so a third new PanelType below is
        // unknown to the map and throws.
        var (plain, other) = (new PanelType(), new PanelType());
        var list = stage.Add<KeyedListHandler<PanelType>>(it =>
            (it.ContentRoot, it.Map) = (it.Transform, [new(plain, Ui.Template<Row>()), new(other, Ui.Template<OtherRow>())]));
        Assert.Equal(
            [typeof(Row), typeof(OtherRow), typeof(Row)],
            [list.CreateOrUpdateFromPool(plain).GetType(), list.CreateOrUpdateFromPool(other).GetType(), list.CreateOrUpdateFromPool(plain).GetType()]);
        Assert.Throws<ArgumentException>(() => list.CreateOrUpdateFromPool(new PanelType()));
        // This handler gives rows back only all at once; a single Despawn is not supported.
        Assert.Throws<NotImplementedException>(() => list.Despawn(list.AllEntries[0]));
        list.DespawnAll();
        Assert.Empty(list.AllEntries);
    }

    [Fact]
    public void Players_can_be_leafed_through()
    {
        var ends = new List<string>();
        var scroll = stage.Add<ScrollView>(it => (it.Horizontal, it.Vertical) = (true, false), width: 300);
        var list = stage.Add<PooledPlayerListHandler>(
            it => (it.ContentRoot, it.Template) = (it.Transform, Ui.Template<PlayerRow>()),
            parent: scroll.SceneObject,
            width: 900);
        // Content 900 wide in a view of 300 can move by 600. Anchored and pivoted at its left
        // edge, it stands at 0 to begin with and goes negative as it scrolls right.
        scroll.Content = list.Transform;
        (list.Transform.AnchorMin, list.Transform.AnchorMax, list.Transform.Pivot, list.Transform.AnchoredPosition) =
            (new(0, 1), new(0, 1), new(0, 1), default);
        list.SceneObject.AddComponent<HorizontalLayoutGroup>();
        (list.ScrolledLeftMost, list.ScrolledRightMost, list.Scrolled) = (() => ends.Add("left"), () => ends.Add("right"), () => ends.Add("there"));
        foreach (var name in (string[])["Ansel", "<b>Noor", "Tobi"])
            list.CreateOrUpdateFromPool(name, name);
        // A name that contains a tag is shown as it was typed, not read as markup.
        Assert.Equal("Ansel\n<b>Noor\nTobi", stage.Host.Texts());

        // Scrolling aims at the centre of the next row: the second spans 300 to 600, hence -450.
        // The third would need -750, which is beyond the content's reach.
        list.ScrollRight(PooledPlayerListHandler.ScrollStyle.Snap, 0);
        Assert.Equal(-450, list.Transform.AnchoredPosition.X);
        list.ScrollRight(PooledPlayerListHandler.ScrollStyle.Smooth, 0.5f);
        // Eight steps of 0.1 outlast the scroll's 0.5 seconds.
        stage.Host.Step(0.1f, 8);
        Assert.InRange(list.Transform.AnchoredPosition.X, -601, -580); // clamped to the end of the content
        list.ScrollLeft(PooledPlayerListHandler.ScrollStyle.Snap, 0);
        list.ScrollLeft(PooledPlayerListHandler.ScrollStyle.Snap, 0);
        // Two snaps go back over the second row to the first, whose centre is 150. The callbacks
        // report the right end, then one arrival, then the left end.
        Assert.Equal((-150, "right there left"), (list.Transform.AnchoredPosition.X, string.Join(' ', ends)));

        // A row that the list did not make is refused with a logged error, not an exception.
        var stranger = SceneObject.Instantiate(Ui.Template<PlayerRow>());
        list.Despawn(stranger);
        Assert.Contains(stage.Errors, text => text.Contains("but its not in the pool!"));
        list.DespawnAll();
        Assert.Equal((0, 0), (list.Entries.Count, list.RectEntries.Count));
        // Scrolling an empty list must simply return.
        list.ScrollRight(PooledPlayerListHandler.ScrollStyle.Snap, 0);
    }

    private class Row : ListItem, ILayout<Row>
    {
        public static Element Layout(Row v) => Ui.Shape(Look.Card).Size(100, 50);
    }

    private sealed class OtherRow : ListItem, ILayout<OtherRow>
    {
        public static Element Layout(OtherRow v) => Ui.Shape(Look.Card).Size(100, 50);
    }

    private sealed class PlayerRow : PlayerListItem, ILayout<PlayerRow>
    {
        /// <summary>
        /// The text element is handed to the base class's field, through which the list can write
        /// the player's name.
        /// </summary>
        public static Element Layout(PlayerRow v) => Ui.Text("", Look.Label).As(out v.playerNameValue!).Size(300, 50);
    }
}
