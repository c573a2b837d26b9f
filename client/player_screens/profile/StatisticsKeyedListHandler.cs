using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>A block of figures; its corners have rows of their own.</summary>
public class StatisticsKeyedListHandler : KeyedListHandler<StatisticsListItem>;
