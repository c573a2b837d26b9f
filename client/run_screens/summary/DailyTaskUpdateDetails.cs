using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>A daily task that a run has moved.</summary>
/// <param name="actionText">What there is to do.</param>
/// <param name="cachedValue">The points before the run.</param>
/// <param name="newValue">The points now.</param>
/// <param name="minNeeded">The points that earn the first reward.</param>
public record DailyTaskUpdateDetails(string? actionText, int cachedValue, int newValue, int minNeeded);
