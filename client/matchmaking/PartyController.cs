using System.Diagnostics.CodeAnalysis;
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Matchmaking;

/// <summary>Creates and leaves parties (friends who run together), and holds the client's copy of the party server's state.</summary>
[SuppressMessage("Design", "CA1001", Justification = "A token source without a timer holds nothing to release.")]
public partial class PartyController : GameController<PartyController>, IInitializableController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PartyController));

    [Authored] private int partyCodeLength = 6;

    /// <summary>The service ends a player's unused party when it creates another, so the retry of an abandoned call must not overtake a newer call.</summary>
    private readonly TurnQueue creations = new();

    private MissionArea? missionArea;
    private PartyDetail? currentPartyDetail;

    /// <summary>Completes when a new party's first status arrives. Null when no connection is pending.</summary>
    private FrameTaskSource? partyConnectionTcs;

    /// <summary>Cancelled and replaced by <see cref="Dispose"/>, so that a party that is being created isn't connected to during a restart.</summary>
    private CancellationTokenSource disposalCts = new();

    public bool IsInParty => currentPartyDetail != null;
    public bool IsPartyLeader => LocalPlayer is { Leader: true };
    public string? PartyCode => currentPartyDetail?.PartyCode;
    public int PartyCodeLength => partyCodeLength;

    /// <summary>Known only from a status that the party server sends after it has found a match.</summary>
    public JoinMatchResponse? FoundMatch => currentPartyDetail?.MatchInfo;

    /// <summary>The current members, including the local player. Empty without a party.</summary>
    public List<PartyPlayerDetail> Players => currentPartyDetail?.Players ?? [];

    /// <summary>Null without a party.</summary>
    public PartyPlayerDetail? LocalPlayer => GetPartyPlayerDetail(PlayerController.Instance.Id);

    /// <summary>Null without a party, or when the party has no mission area.</summary>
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

    /// <summary>Drops the local party state and cancels a party creation, without disconnecting from the party server.</summary>
    public FrameTask Dispose()
    {
        currentPartyDetail = null;
        if (!DownstreamController.Instance.Exists())
            return default;

        CancelPendingConnection();
        disposalCts.Cancel();
        disposalCts = new();
        SetListening(false);
        return default;
    }

    public PartyPlayerDetail? GetPartyPlayerDetail(string? titlePlayerId) => Players.Find(player => player.TitleId == titlePlayerId);

    /// <summary>Creates a party and connects to its server. A newer call or a restart cancels this one.</summary>
    /// <exception cref="AuthorizationException">The session is invalid, the player is banned, or the party server rejects the connection.</exception>
    /// <exception cref="TimeoutException">The connection to the party server times out.</exception>
    /// <exception cref="RequestErrorException">The request fails, or the party server can't be reached.</exception>
    public async FrameTask<PartyDetailsResponse> StartNewParty(MissionArea? missionArea, CancellationToken cancellationToken)
    {
        using var start = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken, disposalCts.Token);
        CancelPendingConnection();
        log.Info($"Creating party with {missionArea?.Name} mission area");
        var party = await creations.Run(() => CreateParty(missionArea, start.Token));
        log.Info($"Created new party! Code: {party.PartyCode}");
        start.Token.ThrowIfCancellationRequested();

        CancelPendingConnection();
        var connection = partyConnectionTcs = new();
        var downstream = DownstreamController.Instance;
        try
        {
            await downstream.ConnectToMatch(party.PartyServer!, party.PartyCode!, start.Token);
            using (start.Token.Register(() => connection.TrySetCanceled()))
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

    /// <summary>Looks a party up by its code. Null on an unexpected backend error, which is logged.</summary>
    /// <exception cref="RequestErrorException">The code is invalid, there is no such party, or the connection is lost.</exception>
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
        catch (RequestErrorException e) when (!e.IsConnectionLost && e.ErrorCode is not (PlayFabErrorCode.InvalidParams or PlayFabErrorCode.PartyNotFound))
        {
            log.FatalUnknownErrorCode(e);
            return null;
        }
    }

    /// <summary>Leaves the party and disconnects from its server.</summary>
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

    private static async FrameTask<PartyDetailsResponse> CreateParty(MissionArea? missionArea, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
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
