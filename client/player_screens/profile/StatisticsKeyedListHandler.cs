using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>The profile's statistics grid, keyed by row template.</summary>
public class StatisticsKeyedListHandler : KeyedListHandler<StatisticsListItem>;
