using Trailvex.Client.Datastore;

namespace Trailvex.Client.UI;

/// <summary>Fills a badge from a path: a number as it is, a true flag as "!". Sits on what stays visible when the badge is empty.</summary>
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
