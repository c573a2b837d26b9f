/*
 * Bridges the untyped ITranslator calls to typed methods that subclasses supply for one value
 * class.
 */
namespace OskelShared.Package.Utils;

public abstract class Translator<Tvalue> : ITranslator where Tvalue : class, IValue
{
    public Type TranslatedType => typeof(Tvalue);

    public IValue? ReadValue(SerializableValueContainer container, string id) => ReadValueT(container, id);

    /// <summary>Whatever the id held before is erased first.</summary>
    public void WriteValue(SerializableValueContainer container, string id, IValue value)
    {
        // Keeps the id in one map when its kind changes, for example from an integer to text.
        container.EraseValue(id);
        WriteValueT(container, id, (Tvalue)value);
    }

    /// <summary>
    /// Null means that nothing readable is stored.
    /// </summary>
    protected abstract Tvalue? ReadValueT(SerializableValueContainer container, string id);

    /// <summary>
    /// Runs after the erase, so an implementation that writes nothing leaves the id absent.
    /// </summary>
    protected abstract void WriteValueT(SerializableValueContainer container, string id, Tvalue value);
}
