/*
 * Stores content as marked text in the string map, for example "GameData;abc" for the id "abc",
 * and looks the content up again on reading. The marker tells such entries from plain text. A
 * missing entry, unmarked text or an id without matching content reads as null, and the callers
 * then use their default.
 */
namespace OskelShared.Package.Utils;

/// <summary>Translates a value that names content, which is stored by its id.</summary>
public class GameDataTranslator<TgameData, Tvalue>(Func<TgameData, Tvalue> fromGameData, Func<Tvalue, TgameData?> toGameData) : Translator<Tvalue>
    where TgameData : GameData
    where Tvalue : class, IValue
{
    public const string SerializedPrefix = "GameData;";

    protected override Tvalue? ReadValueT(SerializableValueContainer container, string id) =>
        container.StringValues.GetValueOrDefault(id) is { } text
        && text.StartsWith(SerializedPrefix, StringComparison.Ordinal)
        && SharedGameDataControllerProvider.Instance.Get<TgameData>(text[SerializedPrefix.Length..]) is { } content
            ? fromGameData(content)
            : null;

    protected override void WriteValueT(SerializableValueContainer container, string id, Tvalue value)
    {
        // Without content or id nothing is written; the base class has already erased the id, so
        // it ends up absent.
        if (toGameData(value) is { Id.Length: > 0 } content)
            container.StringValues[id] = SerializedPrefix + content.Id;
    }
}
