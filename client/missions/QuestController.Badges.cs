using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

// What waits in the player's quest lines. Nothing until they have come.
public partial class QuestController
{
    public IEnumerable<QuestLineDetail> ActiveQuests => (AllQuestLines ?? []).Where(line => !line.AllCompletedAndClaimed);
    public bool HasAnyRewards => ActiveQuests.Any(line => line.HasAnyRewards());
    public bool HasAnyUnseenQuests => ActiveQuests.Any(line => line.HasUnreadContent);
}
