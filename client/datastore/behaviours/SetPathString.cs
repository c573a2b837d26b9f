/*
 * Closes the generic writer over string and replaces the null that Value would otherwise start
 * with.
 */
namespace Trailvex.Client.Datastore;

/// <inheritdoc/>
public class SetPathString : SetDataStorePathValue<string>
{
    public SetPathString() => Value = "";
}
