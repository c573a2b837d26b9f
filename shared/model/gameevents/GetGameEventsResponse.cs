/*
 * Returns the player's events together with the player's variables. The variables have a current
 * form and an obsolete one, and the current form is built from the obsolete one when it was not
 * set.
 */
namespace OskelShared.Package.Model.GameEvents;

public class GetGameEventsResponse : BaseJsonObject
{
    private Dictionary<string, object?>? playerVariables;
    private SerializableValueContainer? playerVariableValues;
    private List<GameEventDetail>? gameEvents;

    [Obsolete("Use PlayerVariableValues instead.")]
    public Dictionary<string, object?> PlayerVariables { get => playerVariables ??= []; set => playerVariables = value; }

    /// <summary>Falls back to the obsolete map, which is all that an older response fills.</summary>
    public SerializableValueContainer PlayerVariableValues
    {
        // The converted container is kept after the first read, so a map assigned to
        // PlayerVariables later is not picked up. The field is passed and not the property, so it
        // can be null here.
        get => playerVariableValues ??= SerializableValueContainer.FromDetailMap(playerVariables);
        set => playerVariableValues = value;
    }

    public List<GameEventDetail> GameEvents { get => gameEvents ??= []; set => gameEvents = value; }
}
