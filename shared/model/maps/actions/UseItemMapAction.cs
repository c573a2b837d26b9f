namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>Uses an item of the inventory on an obstacle.</summary>
public class UseItemMapAction(string mapElementId, string itemInstanceId) : MapAction(mapElementId, EMapActionType.UseItem)
{
    public string ItemInstanceId { get; } = itemInstanceId;
}
