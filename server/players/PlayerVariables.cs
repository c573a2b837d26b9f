/*
 * Holds a player's rules-engine variables in one container, which is read from a single JSON row
 * when the player is loaded and written back whole. Single variables are read and set through the
 * indexer.
 */
namespace Trailvex.Server;

/// <summary>The rules-engine variables of the player.</summary>
public sealed class PlayerVariables : PlayerPart
{
    private readonly string player;

    internal PlayerVariables(Sql sql, string titlePlayerId)
    {
        player = titlePlayerId;
        var stored = sql.First("SELECT content FROM variables WHERE player = $1", row => row.GetString(0), player);
        // Throw: continuing with empty variables would overwrite data that an operator could still repair.
        Values = stored is null ? new()
            : BaseJsonObject.FromJsonSafe<SerializableValueContainer>(stored) ?? throw new InvalidDataException($"The variables of {player} can't be read.");
    }

    public SerializableValueContainer Values { get; }

    public IValue? this[VariableDefinition variable]
    {
        get => Values.Read(variable);
        set
        {
            Values.Store(variable, value);
            // The container is changed in place, so the base class can't notice it by itself.
            // Without this mark the new value would not be written.
            Changed();
        }
    }

    protected override void Write(Sql sql) => sql.Execute(
        "INSERT INTO variables (player, content) VALUES ($1, $2) ON CONFLICT (player) DO UPDATE SET content = excluded.content",
        player, BaseJsonObject.ToJson(Values));
}
