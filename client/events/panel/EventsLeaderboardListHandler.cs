using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The rows of a leaderboard, styled by rank.</summary>
public class EventsLeaderboardListHandler : ListHandler
{
    public const int MinRanks = 4;

    /// <summary>The styles of ranks 1, 2 and 3, then that of every later rank.</summary>
    internal EventsLeaderboardRank[] leaderboardRanks =
        [.. Palette.Podium.Select(rank => new EventsLeaderboardRank(new(rank.Row, 22), rank.Disc)), new(Look.Card, Palette.Sand)];

    internal ShapeStyle localPlayerBackground = Look.NightCard;

    /// <summary>One for all rows: the profile screen waits for the backend before it appears.</summary>
    internal SinglePush ProfilePush { get; } = new();

    private IEnumerable<EventsLeaderboardListItem> Items => AllEntries.Cast<EventsLeaderboardListItem>();

    public static bool ValidateEventsLeaderboardRanks(EventsLeaderboardRank[]? ranks, out string errorMessage)
    {
        var count = ranks?.Length ?? 0;
        errorMessage = count >= MinRanks ? "" : $"Please add at least {MinRanks} rank entries on EventLeaderboardListHandler! {count}/{MinRanks}";
        return count >= MinRanks;
    }

    /// <summary>The local player's row has its own background, but the colour of its rank.</summary>
    public void CreateOrUpdateFromPool(GameEventLeaderboardEntryDetail player)
    {
        var row = (EventsLeaderboardListItem)CreateOrUpdateFromPool();
        row.SetPlayer(player);
        var style = leaderboardRanks[Math.Clamp(player.Rank, 1, MinRanks) - 1];
        row.SetStyle(row.IsLocalPlayer ? localPlayerBackground : style.Background, style.RankColor);
    }

    /// <summary>The local player's row, or null.</summary>
    public EventsLeaderboardListItem? GetPlayer() => Items.FirstOrDefault(row => row.IsLocalPlayer);

    public void CloseContextMenus()
    {
        foreach (var row in Items)
            row.CloseContextMenu();
    }

    protected override void Awake()
    {
        if (!ValidateEventsLeaderboardRanks(leaderboardRanks, out var errorMessage))
            throw new InvalidOperationException(errorMessage);
    }
}
