/*
 * Finds players by a part of their display name and caches the matches page by page.
 * FindPlayersByDisplayName serves a page from the pager of its search text, fetches the next page
 * with that pager's token, or hands over to RestartSearch, which begins again at the first page.
 * CanContinueSearch lets a caller check beforehand that a page won't cause such a restart.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.Social;

// The search by name, with one pager for each search text.
public partial class PlayerRelationshipController
{
    /// <summary>
    /// The keys are compared exactly, so "ann" and "Ann" are two searches. Dispose empties the
    /// dictionary.
    /// </summary>
    private readonly Dictionary<string, Pager<FindPlayerByDisplayNameRelationshipResponse>> playerSearchPagers = [];

    [Authored] private uint playerSearchPageSize = 25;

    public static uint PlayerSearchPageSize => Instance.playerSearchPageSize;

    /// <summary>Returns one page of matches, cached like the lists. A failed first search for a fragment returns null; any later failure throws.</summary>
    public static async FrameTask<FindPlayerByDisplayNameResponse?> FindPlayersByDisplayName(string displayNameFragment, uint page, bool refresh)
    {
        var pagers = Instance.playerSearchPagers;
        if (!pagers.TryGetValue(displayNameFragment, out var pager))
        {
            log.Info($"Start a new search with a name fragment that doesn't exist in the dict. Fragment: {displayNameFragment}");
            // A failure stores no pager, so the next call with this text counts as a first search
            // again.
            return await RestartSearch(displayNameFragment);
        }
        if (refresh || !pager.IsValid(PlayerSearchPageSize))
        {
            log.Info($"Either a force refresh, or the current pager is invalid, begin a new paging query back at page 0. Fragment: {displayNameFragment}");
            // The old pager stays in place when this fetch fails.
            return await RestartSearch(displayNameFragment) ?? throw NoAnswer(nameof(FindPlayersByDisplayName));
        }
        if (pager.TryGetCachedPage(page, out var hits))
        {
            log.Info($"Pager contains a valid cache of the requested page. Fragment: {displayNameFragment}");
            return new() { PlayerRelationshipResponses = hits, ContinuationToken = pager.Token };
        }

        log.Info($"Need to fetch the next page. Fragment: {displayNameFragment}");
        // The service gets a token and no page number, so it returns the page after the last
        // cached one. CanContinueSearch expresses the matching limit: with a current page of 2, it
        // accepts pages up to 3.
        var next = await Service.FindPlayersByDisplayNameFragment(displayNameFragment, PlayerSearchPageSize, pager.Token)
            ?? throw NoAnswer(nameof(FindPlayersByDisplayName));
        // Searches keep no total, hence the 0 here and in RestartSearch.
        pager.AddNewPage(next.ContinuationToken, 0, next.PlayerRelationshipResponses);
        return next;
    }

    /// <inheritdoc cref="CanContinueFriendships"/>
    internal static bool CanContinueSearch(string fragment, uint page) =>
        Instance.playerSearchPagers.TryGetValue(fragment, out var pager) && CanContinue(pager, PlayerSearchPageSize, page);

    /// <summary>
    /// Replaces the pager only after a successful fetch, which drops all pages cached for this text
    /// before.
    /// </summary>
    private static async FrameTask<FindPlayerByDisplayNameResponse?> RestartSearch(string fragment)
    {
        var first = await Service.FindPlayersByDisplayNameFragment(fragment, PlayerSearchPageSize, null);
        if (first != null)
            Instance.playerSearchPagers[fragment] = new(PlayerSearchPageSize, first.ContinuationToken, 0, [.. first.PlayerRelationshipResponses]);
        return first;
    }
}
