/*
 * Marks at most one listed row as recommended, for a role that nobody in the party plays.
 * SetRecommendedGearItem runs over the rows already in the list, so ListGear calls it after
 * creating them.
 */
using Trailvex.Client.Matchmaking;

namespace Trailvex.Client.PlayerScreens;

// Recommends gear for a role that the party lacks.
public partial class InventoryPV
{
    private const int SmallestPartyToAdvise = 3;

    internal int maxRecommendedPieces = 1;

    public void SetRecommendedGearItem()
    {
        // Shared by the calls to IsGearRecommended below. ToHashSet runs the query once, so the
        // count rises in SortByLevel's order, and with a limit of 1 the highest-level match is the
        // only candidate.
        var piecesRecommended = 0;
        var candidates = SortByLevel()
            .Where(entry => (entry.Item != null || entry.Gear.IsDefault) && IsGearRecommended(entry.Gear, ref piecesRecommended))
            .Select(entry => entry.Gear.Id)
            .ToHashSet();
        var rows = itemList.AllEntries.Cast<InventoryListItem>().Where(row => row.Item is Gear).ToList();
        // Null when the filters hide the candidate's row. The loop then clears the mark on each
        // gear row.
        var recommended = rows.Find(row => candidates.Contains(row.Item!.Id));
        foreach (var row in rows)
            row.SetRecommended(row == recommended);
        recommended?.UpdateDisplay();
    }

    /// <summary>Whether a party of three or more has nobody who plays the gear's role.</summary>
    /// <param name="piecesRecommended">Incremented for each recommendation, up to <see cref="maxRecommendedPieces"/>.</param>
    public bool IsGearRecommended(Gear gear, ref int piecesRecommended)
    {
        var party = PartyController.Instance;
        // Parties of one or two get no advice. Once the limit is reached, the remaining gear is
        // rejected too.
        if (!party.IsInParty || party.Players.Count < SmallestPartyToAdvise || piecesRecommended >= maxRecommendedPieces)
            return false;
        if (party.Players.Any(player => player.Role2 == gear.Role))
            return false;
        piecesRecommended++;
        return true;
    }

    /// <summary>
    /// Unowned gear counts as level 0, below owned gear of level 1 or more. Among equal levels,
    /// default gear without an instance goes first.
    /// </summary>
    public IEnumerable<ItemGear> SortByLevel() => InventoryPVC.CreateGearAndLevel(showLockedGear)
        .OrderByDescending(entry => entry.Item == null ? 0 : entry.Item.GetGearLevelOrOne())
        .ThenByDescending(entry => entry.Item == null && entry.Gear.IsDefault);
}
