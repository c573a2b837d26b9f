namespace OskelShared.Package.Utils;

/// <summary>Stores values of one class in a <see cref="SerializableValueContainer"/> and reads them back.</summary>
public interface ITranslator
{
    Type TranslatedType { get; }

    IValue? ReadValue(SerializableValueContainer container, string id);

    void WriteValue(SerializableValueContainer container, string id, IValue value);
}
