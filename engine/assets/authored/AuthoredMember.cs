/*
 * Wraps a field for the contract, so that the reader and writer can get and set it by its stored
 * name.
 */
using System.Reflection;

namespace Trailvex.Engine;

/// <summary>One stored field; a backing field has its property's name.</summary>
internal sealed class AuthoredMember(FieldInfo info)
{
    private AuthoredForm? form;

    /// <summary>
    /// The compiler names the backing field of a property Speed "&lt;Speed&gt;k__BackingField"; the
    /// part between the brackets gives "Speed".
    /// </summary>
    public string Name { get; } = info.Name is ['<', .. var rest] ? rest[..rest.IndexOf('>')] : info.Name;
    public bool IsRequired { get; } = info.IsDefined(typeof(RequiredInContentAttribute));

    public Type Type => info.FieldType;
    /// <summary>
    /// Chosen at first use, so building a contract doesn't choose forms for its members' types.
    /// </summary>
    public AuthoredForm Form => form ??= AuthoredForms.Of(Type);
    public object? Get(object owner) => info.GetValue(owner);
    public void Set(object owner, object? value) => info.SetValue(owner, value);
}
