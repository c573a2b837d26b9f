using Trailvex.Client.Datastore;

namespace Trailvex.Client.UI;

/// <summary>
/// Binds a badge to a data store path: an int shows as a count, true as "!". Attach it to an object that stays active while the badge is hidden.
/// </summary>
public class BadgeVB : DataStoreViewBinding
{
    internal string path = "";
    internal Badge badge = null!;

    protected override void Start() => Follow<object?>(path, Show, init: true);

    private void Show(object? value)
    {
        if (value is int count)
            badge.Show(count);
        else
            badge.Show(value is true ? "!" : "");
    }
}
