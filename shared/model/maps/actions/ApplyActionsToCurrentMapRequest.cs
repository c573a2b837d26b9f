using System.ComponentModel.DataAnnotations;
using Newtonsoft.Json;

namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>The actions are sent as a typed JSON string inside the plain record; the list and the string are kept in sync.</summary>
public class ApplyActionsToCurrentMapRequest : BaseJsonObject
{
    private string? actionsTypedJson;
    private List<MapAction>? actions;

    public string? ActionsTypedJson
    {
        get => actionsTypedJson;
        set
        {
            actionsTypedJson = value;
            actions = TypedText.Read<List<MapAction>>(value);
        }
    }

    [JsonIgnore]
    [Required, MinLength(1, ErrorMessage = "At least one action must be specified.")]
    public List<MapAction>? Actions
    {
        get => actions;
        set
        {
            actions = value;
            actionsTypedJson = value is null ? null : ToTypedJson(value);
        }
    }
}
