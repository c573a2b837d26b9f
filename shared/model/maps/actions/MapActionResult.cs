namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>The result of one action. A new instance is a success that changed nothing.</summary>
public class MapActionResult : BaseRunRewardsResponse
{
    private List<string>? revokedItemInstances;
    private List<InventoryItemInstance>? modifiedItemInstances;

    public EMapActionType ActionType { get; set; }
    public PlayFabErrorCode Code { get; set; }
    public string Message { get; set; } = "Success";
    public List<string> RevokedItemInstances { get => revokedItemInstances ??= []; set => revokedItemInstances = value; }
    public List<InventoryItemInstance> ModifiedItemInstances { get => modifiedItemInstances ??= []; set => modifiedItemInstances = value; }
}
