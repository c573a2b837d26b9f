namespace Trailvex.Client.Events;

/// <summary>The style of one rank on the leaderboard.</summary>
public record EventsLeaderboardRank(ShapeStyle Background, Color RankColor);
