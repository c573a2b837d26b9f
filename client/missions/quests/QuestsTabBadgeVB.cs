using Trailvex.Client.Datastore;
using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>Shows "!" on its <see cref="NavTab"/> while one of the <see cref="QuestBadges"/> is set.</summary>
public class QuestsTabBadgeVB : DataStoreViewBinding
{
    protected override void Start()
    {
        foreach (var path in QuestBadges.Paths)
            Follow<bool>(path, _ => Refresh(), init: true);
    }

    private void Refresh() => GetComponent<NavTab>()!.Badge.Show(QuestBadges.Paths.Any(Store.Get<bool>) ? "!" : "");
}
