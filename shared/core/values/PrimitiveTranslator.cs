namespace OskelShared.Package.Utils;

/// <summary>Translates a value that one of the container's maps can hold.</summary>
internal sealed class PrimitiveTranslator<Tvalue>(
    Func<SerializableValueContainer, string, Tvalue?> read,
    Action<SerializableValueContainer, string, Tvalue> write) : Translator<Tvalue> where Tvalue : class, IValue
{
    protected override Tvalue? ReadValueT(SerializableValueContainer container, string id) => read(container, id);

    protected override void WriteValueT(SerializableValueContainer container, string id, Tvalue value) => write(container, id, value);
}
