/*
 * Keeps a scrollable list of player rows that are spawned from a pool. Each row is held twice, in
 * Entries and as a rectangle in RectEntries; the two lists must change together, because one index
 * is used for both. Rows are added by CreateOrUpdateFromPool and leave through DespawnAt.
 * ScrollLeft and ScrollRight move desiredScrollIndex by one and pass that row to SnapTo or LerpTo,
 * which both shift ContentRoot through MoveTowards.
 */
using System.Numerics;

namespace Trailvex.Client.UI;

/// <summary>A pooled list of players that can be scrolled one row at a time.</summary>
public class PooledPlayerListHandler : Component
{
    private static readonly string tag = $"[<b>{nameof(PooledPlayerListHandler)}</b>]";

    internal RectTransform ContentRoot = null!;
    internal PlayerListItem Template = null!;
    internal ScrollView? Scroll;
    internal SpawningMode spawningMode;

    /// <summary>
    /// Scrolling and Scrolled are raised by LerpTo alone; a snap raises neither.
    /// </summary>
    public Action? Scrolling;
    public Action? Scrolled;
    public Action? ScrolledLeftMost;
    public Action? ScrolledRightMost;

    /// <summary>
    /// Index in RectEntries of the row that ScrollLeft or ScrollRight last aimed at. Despawning
    /// does not adjust it, so it can lie past the end until ScrollTo checks it.
    /// </summary>
    private int desiredScrollIndex;
    private Routine? lerpToRoutine;

    public Pool? Pool { get; private set; }
    public List<PlayerListItem> Entries { get; } = [];

    /// <summary>The rectangles of <see cref="Entries"/>.</summary>
    public List<RectTransform> RectEntries { get; } = [];

    /// <summary>
    /// Stays at 0 for an empty list, so that clamping to it can't give -1.
    /// </summary>
    private int maxScrollIndex => Math.Max(0, RectEntries.Count - 1);

    /// <summary>Adds a row, even if the player already has one.</summary>
    public virtual PlayerListItem CreateOrUpdateFromPool(string playerName, string playerId)
    {
        Pool ??= new(Template);
        var item = Pool.Spawn<PlayerListItem>(ContentRoot)!;
        (item.ListHandler, item.PlayerName, item.PlayerId) = (this, playerName, playerId);
        Entries.Add(item);
        RectEntries.Add(item.Transform);
        // Default leaves the sibling index as the spawn set it. The mode affects only the order on
        // screen: Entries keeps the order of creation, and scrolling follows Entries.
        if (spawningMode == SpawningMode.Top)
            item.Transform.SiblingIndex = 0;
        else if (spawningMode == SpawningMode.Bottom)
            item.Transform.SiblingIndex = ContentRoot.ChildCount - 1;
        return item;
    }

    public void DespawnAll()
    {
        // Runs from the end because DespawnAt removes the entry, which would shift the rows still
        // to be visited.
        for (var i = Entries.Count - 1; i >= 0; i--)
            DespawnAt(i);
    }

    public void Despawn(PlayerListItem entity)
    {
        var index = Entries.IndexOf(entity);
        if (index >= 0)
            DespawnAt(index);
        else
            EngineLog.Write(LogKind.Error, $"{tag} Trying to despawn {entity.Name} but its not in the pool!", entity);
    }

    /// <summary>Scrolls one row back. Raises <see cref="ScrolledLeftMost"/> when the target is the first row.</summary>
    public void ScrollLeft(ScrollStyle style, float lerpTime)
    {
        desiredScrollIndex = Math.Max(0, desiredScrollIndex - 1);
        if (desiredScrollIndex == 0)
            ScrolledLeftMost?.Invoke();
        ScrollTo(style, lerpTime);
    }

    /// <summary>Scrolls one row forward. Raises <see cref="ScrolledRightMost"/> when the target is the last row.</summary>
    public void ScrollRight(ScrollStyle style, float lerpTime)
    {
        // With three rows the index stops at 2. Another call there leaves it at 2 and raises
        // ScrolledRightMost again.
        desiredScrollIndex = Math.Min(maxScrollIndex, desiredScrollIndex + 1);
        if (desiredScrollIndex == maxScrollIndex)
            ScrolledRightMost?.Invoke();
        ScrollTo(style, lerpTime);
    }

    public void SnapTo(RectTransform target)
    {
        if (GetScrollRect() is not { } scroll)
            return;
        // Brings the layout up to date first, since MoveTowards reads positions that are stale if
        // rows have just been added or removed.
        Canvas.ForceUpdate();
        MoveTowards(scroll, target, 1);
    }

    public void LerpTo(float lerpTime, RectTransform target)
    {
        if (GetScrollRect() is not { } scroll)
            return;
        Canvas.ForceUpdate();
        Scrolling?.Invoke();
        // Ends the previous scroll, or two routines would pull the content towards different rows.
        StopRoutine(lerpToRoutine);
        lerpToRoutine = StartRoutine(async token =>
        {
            for (var elapsed = 0f; elapsed < lerpTime; elapsed += Time.Delta)
            {
                // The share applies to the distance still left, not to the whole. Over a distance
                // of 100, a share of 0.25 moves 25, and a following 0.5 moves half of the
                // remaining 75.
                MoveTowards(scroll, target, elapsed / lerpTime);
                await FrameTask.Yield(FrameStep.EndOfFrame).WithToken(token);
            }

            Scrolled?.Invoke();
        });
    }

    public ScrollView? GetScrollRect()
    {
        if (Scroll.Exists())
            return Scroll;
        // The result is not stored in Scroll, so the parent is searched on each call while Scroll
        // is unset.
        var found = Transform.Parent?.GetComponent<ScrollView>();
        if (found == null)
            EngineLog.Write(LogKind.Error, $"{tag} Trying to auto scroll but this listhandler can't find a scroll rect!", this);
        return found;
    }

    public void RemoveLocalPlayer()
    {
        if (Entries.Find(entry => entry.Exists() && entry.IsMe) is { } me)
            Despawn(me);
    }

    /// <summary>A development hook for adding a sample row. Does nothing.</summary>
    public void SpawnDevListItem() { }

    private void DespawnAt(int index)
    {
        // Pool can't be null here, as it is created before the first row is added to Entries.
        Pool!.Despawn(Entries[index]);
        Entries.RemoveAt(index);
        RectEntries.RemoveAt(index);
    }

    private void ScrollTo(ScrollStyle style, float lerpTime)
    {
        if (desiredScrollIndex >= RectEntries.Count)
            return; // no row at that index, as in an empty list
        if (style == ScrollStyle.Snap)
            SnapTo(RectEntries[desiredScrollIndex]);
        else if (style == ScrollStyle.Smooth)
            LerpTo(lerpTime, RectEntries[desiredScrollIndex]);
    }

    /// <summary>Moves the content by a fraction of the remaining distance to where the row's pivot is at the content's anchor.</summary>
    private void MoveTowards(ScrollView scroll, RectTransform target, float share)
    {
        // Content and row move together, so this difference stays the same during a scroll. With
        // the content at y 100 and the row at y 40, the goal is 60.
        var goal = scroll.Transform.ToLocal(ContentRoot.Position) - scroll.Transform.ToLocal(target.Position);
        ContentRoot.AnchoredPosition = Vector2.Lerp(ContentRoot.AnchoredPosition, goal, share);
    }

    public enum SpawningMode
    {
        Default = 0,
        Top = 1,
        Bottom = 2,
    }

    public enum ScrollStyle
    {
        Smooth = 0,
        Snap = 1,
    }
}
