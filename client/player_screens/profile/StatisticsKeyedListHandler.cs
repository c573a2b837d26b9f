namespace Trailvex.Client;

/// <summary>A block of figures; its corners have rows of their own.</summary>
public class StatisticsKeyedListHandler : KeyedListHandler<StatisticsListItem>;
