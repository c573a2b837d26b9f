/*
 * Keeps the live parties in a map by code, beside a map of each founder's newest party. Start
 * registers a new party, then asks the founder's earlier one to end if it was not used. Find and
 * Open look a party up by code under a shared limit on wrong codes. Each party is given Remove as
 * a callback, which takes it out of both maps and disposes it.
 */
using System.Collections.Concurrent;

namespace Trailvex.Server;

/// <summary>The live parties, by their codes.</summary>
internal sealed class PartyRegistry(ServerWorld world)
{
    /// <summary>
    /// Six letters out of 25 give 244,140,625 possible codes.
    /// </summary>
    private const int CodeLength = 6;

    /// <summary>No O: it looks like a zero.</summary>
    private const string CodeLetters = "ABCDEFGHIJKLMNPQRSTUVWXYZ";

    private readonly ConcurrentDictionary<string, Party> parties = [];
    /// <summary>
    /// Keyed by founder. A plain dictionary, so it is touched only under its own lock.
    /// </summary>
    private readonly Dictionary<string, Party> newestOf = [];
    private readonly RateLimit<string> wrongCodes = new(world.Options.Limits.WrongPartyCodes, world.Time);

    public async Task<PartyDetailsResponse> Start(Caller caller, string? missionAreaId)
    {
        var area = await world.Matches.FindArea(caller.TitlePlayerId, missionAreaId);
        Party party;
        // TryAdd fails when a live party already has the code, and the loop then draws another.
        do
            party = new Party(world, System.Security.Cryptography.RandomNumberGenerator.GetString(CodeLetters, CodeLength), caller.TitlePlayerId, area, Remove);
        while (!parties.TryAdd(party.Code, party));

        // The socket limit bounds the parties that a player has entered; allow only one that is not entered.
        Party? earlier;
        // Taking out the earlier party and adding the new one is one step, so that of two
        // simultaneous starts by one founder the second finds the party of the first. Add would
        // throw if the old entry were still there.
        lock (newestOf)
        {
            newestOf.Remove(party.Founder, out earlier);
            newestOf.Add(party.Founder, party);
        }
        // Outside the lock, because a lock cannot be held across an await.
        if (earlier is not null)
            await earlier.Ask(earlier.EndIfUnused);
        return await party.Ask(() => party.Describe(caller.ReachedAt));
    }

    public Task<PartyDetailsResponse> Find(Caller caller, string partyCode) =>
        Find(caller.TitlePlayerId, partyCode) is { IsDeserted: false } party
            ? party.Ask(() => party.Describe(caller.ReachedAt))
            : throw new Refusal(PlayFabErrorCode.PartyNotFound, "Party not found.");

    /// <summary>The invitations to live parties, newest first, at most one of each friend.</summary>
    public async Task<List<MissionInvitationDetail>> InvitationsOf(Caller caller)
    {
        var all = await Task.WhenAll(
            parties.Values.Select(party => party.Ask(() => (Party: party, party.Area, Invitation: party.InvitationOf(caller.TitlePlayerId)))));
        // Sorting comes before DistinctBy, which keeps the first entry of each sender: of
        // invitations sent at 10:00 and 10:05 by one friend, the later remains.
        return [.. all
            .Where(entry => entry.Invitation is not null && !world.Relationships.KeepApart(caller.TitlePlayerId, entry.Invitation.From))
            .OrderByDescending(entry => entry.Invitation!.Time)
            .DistinctBy(entry => entry.Invitation!.From)
            .Select(entry => new MissionInvitationDetail(entry.Invitation!.From, entry.Invitation.FromName, entry.Party.Code, entry.Area))];
    }

    public bool IsMember(string titlePlayerId) => parties.Values.Any(party => party.HasPresent(titlePlayerId));

    /// <exception cref="AuthorizationException">There is no such party.</exception>
    public Party Open(Caller caller, string code) =>
        Find(caller.TitlePlayerId, code) is { } party && party.IsOpenTo(caller.TitlePlayerId) ? party : throw new InvalidMatchException();

    public void Stop()
    {
        // Values is a copy of the concurrent dictionary's contents, so removing while looping is
        // allowed.
        foreach (var party in parties.Values)
            Remove(party);
    }

    /// <summary>Limits guessing of codes: after too many wrong ones, even a valid code finds nothing.</summary>
    private Party? Find(string titlePlayerId, string code)
    {
        if (wrongCodes.IsUsedUp(titlePlayerId))
            return null;
        if (parties.TryGetValue(code, out var party))
            return party;
        // Only a wrong code counts against the limit; the check above takes nothing.
        wrongCodes.TryTake(titlePlayerId);
        return null;
    }

    private void Remove(Party party)
    {
        // Removes the entry only if the code still belongs to this very party. Likewise below, a
        // party replaced in Start must not take its successor's entry with it.
        parties.TryRemove(new(party.Code, party));
        lock (newestOf)
            if (newestOf.GetValueOrDefault(party.Founder) == party)
                newestOf.Remove(party.Founder);
        party.Dispose();
    }
}
