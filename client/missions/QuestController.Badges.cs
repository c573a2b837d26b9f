using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

// What waits in the player's quest lines. Nothing until they have come.
public partial class QuestController
{
    public IEnumerable<QuestLineDetail> ActiveQuests => (AllQuestLines ?? []).Where(line => !line.AllCompletedAndClaimed);
    public bool HasAnyRewards => ActiveQuests.Any(line => line.HasAnyRewards());
    public bool HasAnyUnseenQuests => ActiveQuests.Any(line => line.HasUnreadContent);
}
