namespace Trailvex.Client.UI;

/// <summary>A short list of players, one row for each.</summary>
public class PlayerListHandler : Component
{
    internal RectTransform ContentRoot = null!;
    internal PlayerListItem Template = null!;

    public List<PlayerListItem> Entries { get; } = [];

    /// <summary>Adds a row for the player, or returns their existing row unchanged.</summary>
    public virtual PlayerListItem CreateOrUpdate(string playerName, string playerId)
    {
        if (Entries.Find(entry => entry.Exists() && entry.PlayerId == playerId) is { } known)
            return known;
        var item = SceneObject.Instantiate(Template, ContentRoot);
        (item.PlayerName, item.PlayerId) = (playerName, playerId);
        Entries.Add(item);
        return item;
    }

    /// <summary>Removes all rows at the end of the frame.</summary>
    public virtual void Destroy()
    {
        for (var i = 0; i < ContentRoot.ChildCount; i++)
            SceneObject.Destroy(ContentRoot.GetChild(i).SceneObject);
    }

    public void RemoveLocalPlayer()
    {
        if (Entries.Find(entry => entry.Exists() && entry.IsMe) is not { } me)
            return;
        Entries.Remove(me);
        SceneObject.Destroy(me.SceneObject);
    }

    /// <summary>A development hook for adding a sample row. Does nothing.</summary>
    public void SpawnDevListItem() { }
}
