/*
 * Compares two accounts of one player's wealth: the live state that the service holds, and the
 * sums of the rewards table in its database. Each side becomes a sorted list of asset and quantity
 * without zeros, so a single equality covers both.
 */
namespace Trailvex.Server.Tests;

internal static class Books
{
    /// <summary>What a player owns is what was given, less what was spent.</summary>
    public static async Task AssertAreRight(ServerWorld world, string titlePlayerId)
    {
        // An item without a quantity counts as one. Stacks of the same item are added up: 2 and 3
        // become one entry of 5.
        var owned = await world.Players.Read(titlePlayerId, state => state.Inventory.All
            .Select(item => (Asset: item.ItemId!, Quantity: item.Quantity ?? 1))
            .Concat(state.Inventory.GetAllCurrencies().Select(money => (Asset: money.Key.Id, Quantity: money.Value)))
            .Append((Asset: "", Quantity: state.PlayerExp))
            .GroupBy(entry => entry.Asset)
            .Select(group => (group.Key, (long)group.Sum(entry => entry.Quantity)))
            .Where(entry => entry.Item2 != 0)
            .Order()
            .ToList());
        // HAVING mirrors the filter above: 3 given and 3 spent yield no row, just as an absent
        // item yields no entry.
        var booked = world.Database.Read(sql => sql.Query(
            "SELECT coalesce(asset, ''), sum(quantity) FROM rewards WHERE player = $1 GROUP BY asset HAVING sum(quantity) <> 0",
            row => (row.GetString(0), row.GetInt64(1)),
            titlePlayerId));
        Assert.Equal(owned, booked.Order());
    }
}
