using Trailvex.Client.Datastore;

namespace Trailvex.Client.UI;

/// <summary>Shows "!" on a badge while one flag of <see cref="anyOf"/> and no flag of <see cref="noneOf"/> is true.</summary>
public class FlagsBadgeVB : DataStoreViewBinding
{
    internal Badge badge = null!;
    internal string[] anyOf = [];
    internal string[] noneOf = [];

    protected override void Start()
    {
        foreach (var path in anyOf.Concat(noneOf))
            Follow<object?>(path, _ => Show(), init: false);
        Show();
    }

    private void Show() => badge.Show(anyOf.Any(IsSet) && !noneOf.Any(IsSet) ? "!" : "");

    private bool IsSet(string path) => Store.Data.GetOrDefault(path, false);
}
