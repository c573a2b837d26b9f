using System.ComponentModel.DataAnnotations;
using Newtonsoft.Json;

namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>The actions travel as typed text inside the plain record; both members follow each other.</summary>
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
