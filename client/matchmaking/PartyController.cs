using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.Matchmaking;

/// <summary>The group of friends who run together: this phone's copy of what the party server knows.</summary>
public partial class PartyController : GameController<PartyController>, IInitializableController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PartyController));

    [Authored] private int partyCodeLength = 6;

    private MissionArea? missionArea;
    private PartyDetail? currentPartyDetail;

    /// <summary>There while the server of a new party has not told about it yet.</summary>
    private FrameTaskSource? partyConnectionTcs;

    public bool IsInParty => currentPartyDetail != null;
    public bool IsPartyLeader => LocalPlayer is { Leader: true };
    public string? PartyCode => currentPartyDetail?.PartyCode;
    public int PartyCodeLength => partyCodeLength;

    /// <summary>The members as they stand now, this player among them. Empty without a party.</summary>
    public List<PartyPlayerDetail> Players => currentPartyDetail?.Players ?? [];

    /// <summary>This player as a member; none without a party.</summary>
    public PartyPlayerDetail? LocalPlayer => GetPartyPlayerDetail(PlayerController.Instance.Id);

    /// <summary>Where the party is going to run.</summary>
    public MissionArea? MissionArea
    {
        get
        {
            var id = currentPartyDetail?.MissionAreaId;
            if (missionArea?.Id != id || !missionArea.Exists())
                missionArea = string.IsNullOrEmpty(id) ? null : GameDataController.Instance.Get<MissionArea>(id);
            return missionArea;
        }
    }

    public void Initialize() => SetListening(true);

    /// <summary>Forgets the party; its server is left alone.</summary>
    public FrameTask Dispose()
    {
        currentPartyDetail = null;
        if (!DownstreamController.Instance.Exists())
            return default;

        CancelPendingConnection();
        SetListening(false);
        return default;
    }

    public PartyPlayerDetail? GetPartyPlayerDetail(string? titlePlayerId) => Players.Find(player => player.TitleId == titlePlayerId);

    /// <summary>Makes a party and enters it. A newer call cancels this one.</summary>
    /// <exception cref="AuthorizationException">The player or the party's server refuses the other.</exception>
    /// <exception cref="TimeoutException">The party's server says nothing.</exception>
    /// <exception cref="RequestErrorException">The backend refuses, or the party's server can't be reached.</exception>
    public async FrameTask<PartyDetailsResponse> StartNewParty(MissionArea? missionArea, CancellationToken cancellationToken)
    {
        CancelPendingConnection();
        log.Info($"Creating party with {missionArea?.Name} mission area");
        var party = await CreateParty(missionArea);
        log.Info($"Created new party! Code: {party.PartyCode}");
        cancellationToken.ThrowIfCancellationRequested();

        CancelPendingConnection();
        var connection = partyConnectionTcs = new();
        var downstream = DownstreamController.Instance;
        try
        {
            await downstream.ConnectToMatch(party.PartyServer!, party.PartyCode!, cancellationToken);
            using (cancellationToken.Register(() => connection.TrySetCanceled()))
                await connection.Task;
            return party;
        }
        catch
        {
            // A late status must not put the player into a party that was given up.
            if (partyConnectionTcs == connection)
                CancelPendingConnection();
            if (downstream.CurrentMatch == party.PartyCode)
                await downstream.Dispose();
            throw;
        }
    }

    /// <summary>Looks a party up. None when the backend fails.</summary>
    /// <exception cref="RequestErrorException">There is no such party.</exception>
    public async FrameTask<PartyDetailsResponse?> GetPartyDetails(string code)
    {
        log.Info($"Fetching party details from code {code}");
        await WaitForPendingConnection();
        try
        {
            var party = await PartyService.Instance.GetPartyDetails(code);
            log.Info($"Retreived party! Mission Area: {party.MissionArea?.Name}");
            return party;
        }
        catch (RequestErrorException e) when (e.ErrorCode is not (PlayFabErrorCode.InvalidParams or PlayFabErrorCode.PartyNotFound))
        {
            log.FatalUnknownErrorCode(e);
            return null;
        }
    }

    /// <summary>Leaves the party and its server.</summary>
    public async FrameTask LeaveParty()
    {
        if (!IsInParty)
        {
            log.Warn("Trying to leave a party, but this player was never in one!");
            return;
        }

        CancelPendingConnection();
        currentPartyDetail = null;
        await DownstreamController.Instance.Dispose();
    }

    private static async FrameTask<PartyDetailsResponse> CreateParty(MissionArea? missionArea)
    {
        try
        {
            return await PartyService.Instance.StartNewParty(missionArea?.Id);
        }
        catch (RequestErrorException e) when (e.ErrorCode == PlayFabErrorCode.InvalidSessionTicket)
        {
            log.Warn("Failed to create a new party. Player session ticket is invalid.");
            throw new InvalidSessionTicketException();
        }
        catch (RequestErrorException e) when (e.ErrorCode == PlayFabErrorCode.AccountBanned)
        {
            log.Warn("Failed to create a new party. Player account is currently banned.");
            throw new PlayerBannedException();
        }
    }

    private FrameTask WaitForPendingConnection() => partyConnectionTcs?.Task ?? default;

    private void CancelPendingConnection()
    {
        var pending = partyConnectionTcs;
        partyConnectionTcs = null;
        pending?.TrySetCanceled();
    }
}
