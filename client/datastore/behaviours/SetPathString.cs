namespace Trailvex.Client;

/// <inheritdoc/>
public class SetPathString : SetDataStorePathValue<string>
{
    public SetPathString() => Value = "";
}
