using System.Text.RegularExpressions;
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;

namespace Trailvex.Game.Tests;

/// <summary>Recognises the errors that the game is right to log after what a <see cref="RestlessPlayer"/> has done to it.</summary>
internal sealed partial class ProvokedErrors(SimulatedPhone phone)
{
    /// <summary>Logged for every ad bonus on the map.</summary>
    private const string AdBonusError = "ApplyClaimAdRewardResult: Not implemented.";

    private static readonly TimeSpan reactionTime = TimeSpan.FromSeconds(1.0 / RestlessPlayer.FramesPerSecond);

    /// <summary>These carry text that the player has typed or pasted, or return to a match that may be over: the service may refuse.</summary>
    private static readonly string[] refusableCalls =
        ["UpdateUserTitleDisplayName", "GetPartyDetails", "LoginWithEmailAddress", "SendAccountRecoveryEmail", "LinkExternalWalletAddress", "GetMatchById"];

    /// <summary>Expected rejections: of an outdated offer that is still on screen, of "Cancel" right after "START", and of a pace at a car's speed.</summary>
    private static readonly string[] refusals =
        ["Event not found.", "Only friends can be invited.", "The party is looking for a match.", "Nobody runs that fast."];

    private static readonly PlayFabErrorCode[] lostCalls =
    [
        PlayFabErrorCode.ConnectionError,
        PlayFabErrorCode.CloudScriptAzureFunctionsExecutionTimeLimitExceeded,
        PlayFabErrorCode.CloudScriptAzureFunctionsHTTPRequestError,
        PlayFabErrorCode.CloudScriptExecutionTimeLimitExceeded, // of a command to a match or party
    ];

    /// <summary>What the player asks of a team can be tried again, so the game can always go on without an answer.</summary>
    private static readonly string[] teamActions = ["StartNewParty", "GetPartyDetails", nameof(SetReadyStatus), nameof(SetPartyMissionAreaIdRequest)];

    private static readonly string[] cancellations = [nameof(OperationCanceledException), "(A task was canceled.)"];

    /// <summary>What the game knows since its start: the calls that read something and have been answered.</summary>
    private readonly HashSet<string> known = [];

    private DateTimeOffset lastFailure;
    private DateTimeOffset lastJump;
    private DateTimeOffset lastSocketDeath;
    private DateTimeOffset lastSignalReturn;
    private DateTimeOffset lastOldBalance;
    private DateTimeOffset lastUnfriendAnswer;
    private DateTimeOffset lastStepOnJoinScreen;

    private string? deadConnection;

    /// <summary>The latest room was looked up by a party code, not created for the player.</summary>
    private bool isRoomFromCode;

    private bool HasJustFailed => Time.UtcNow - lastFailure <= reactionTime;
    private bool HasJustJumped => Time.UtcNow - lastJump < TimeSpan.FromSeconds(25); // an answer may take 15 of them

    /// <summary>The game finds out within 20 seconds, and a command that was sent just before waits 10 more. A new connection may take a minute.</summary>
    private bool HasDeadSocket => Time.UtcNow - lastSocketDeath < TimeSpan.FromSeconds(IsReconnecting ? 90 : 35);

    /// <summary>During a practice run the game takes the simulated messages for those of its party, and doesn't notice a dead socket.</summary>
    private bool IsSocketStillDead =>
        deadConnection != null && DownstreamService.Instance.IsConnected && DownstreamService.Instance.ConnectionId == deadConnection;

    /// <summary>A command that was sent without a signal waits 10 seconds.</summary>
    private bool HasJustFoundSignal => Time.UtcNow - lastSignalReturn < TimeSpan.FromSeconds(11);

    private bool HasJustUnfriended => Time.UtcNow - lastUnfriendAnswer <= reactionTime;
    private bool HasJustJoinedByCode => isRoomFromCode && Time.UtcNow - lastStepOnJoinScreen < TimeSpan.FromSeconds(15);

    private static bool IsReconnecting => DownstreamController.Instance.Health == ServerConnectionHealth.Unhealthy;

    private static bool IsSessionEnding => AuthenticationManagementController.Login == null || BootstrapperController.Instance.IsRestarting;

    /// <summary>Until the next frame the game may report a failure that the player has caused.</summary>
    public void Expect() => lastFailure = Time.UtcNow;

    public void NoteClockJump(DateTimeOffset time) => lastJump = time;

    public void NoteDeadSocket() => (lastSocketDeath, deadConnection) = (Time.UtcNow, DownstreamService.Instance.ConnectionId);
    public void NoteSignalReturn() => lastSignalReturn = Time.UtcNow;

    public void NoteStep(string panel)
    {
        if (panel == "JoinTeam")
            lastStepOnJoinScreen = Time.UtcNow;
    }

    /// <summary>
    /// Expects an error after a call that the player made fail: no signal, a lost answer, a clock jump past the session's end, or invalid typed text.
    /// </summary>
    /// <param name="time">How long the phone has waited for the answer.</param>
    public void NoteAnswer(BackendCall call, PlayFabErrorCode? error, TimeSpan time)
    {
        if (call.Name == VersionFunctions.CurrentServerVersion.Name) // the first call of each start
            known.Clear();
        if (call.Name is "GetPartyDetails" or "StartNewParty" or "JoinMatch" or "GetMatchById")
            isRoomFromCode = call.Name == "GetPartyDetails";
        if (call.Name == "LookupPlayerProfile" && (error != null || time > TimeSpan.FromSeconds(1))) // a payment may have overtaken it
            lastOldBalance = Time.UtcNow;
        if (call.Name == "RemoveFriendshipWithPlayer")
            lastUnfriendAnswer = Time.UtcNow;
        if (error == null)
        {
            if (call.Name.StartsWith("Get") || call.Name.StartsWith("List") || call.Name.StartsWith("Lookup"))
                known.Add(call.Name);
            return;
        }
        if (lostCalls.Contains(error.Value) || error == PlayFabErrorCode.InvalidSessionTicket || refusableCalls.Contains(call.Name))
            Expect();
        // The phone still offers the areas from before the jump, for longer when it has no signal.
        if (call.Name is "JoinMatch" or "StartNewParty" && Time.UtcNow - lastJump < TimeSpan.FromMinutes(1))
            Expect();
    }

    /// <summary>The lost call after which only "Start again" is left, though the game could go on without its answer; null for any other error.</summary>
    public string? FindNeedlessStart(string entry) =>
        (entry.Contains(nameof(UnhandledRequestErrorException)) || entry.Contains(nameof(UnhandledGameStateException)))
            && BootstrapperController.Instance.IsBootstrapped && !IsSessionEnding
            ? known.Union(teamActions).FirstOrDefault(call => lostCalls.Any(code => entry.Contains($"{call} [{code}]")))
            : null;

    /// <param name="entry">Text and stack trace of an error in the log.</param>
    public bool Covers(string entry)
    {
        if (IsSocketStillDead)
            lastSocketDeath = Time.UtcNow;
        if (entry.StartsWith(AdBonusError) || refusals.Any(entry.Contains))
            return true;
        if (entry.StartsWith("Failed to remove friend:") && !HasJustUnfriended) // no call was made: the player has answered "Remove Friend?" with no
            return true;
        if (entry.Contains("Command timed out.")
            && (phone.Network == Reachability.None || HasJustFoundSignal || IsReconnecting || HasJustFailed || HasLeftRoom() || HasDeadSocket))
            return true;
        if (entry.Contains(new InvalidMatchException().Message)) // a party has ended in the jump, in an outage, or between the check of its code and "Join"
            return HasJustJumped || IsReturningToParty() || HasJustJoinedByCode;
        if (entry.Contains(new MatchClosedException().Message) && (HasJustJumped || HasDeadSocket)) // the player returns to a match that has ended, or was left
            return true;
        if (entry.Contains(new InvalidSessionTicketException().Message) && HasJustJumped) // a match was being found
            return true;
        if (entry.Contains("The event is not active.")) // a steps goal was locked in in the day's last second, between two events
            return Time.UtcNow.AddSeconds(1).TimeOfDay < TimeSpan.FromSeconds(5);
        if (entry.StartsWith("DailyLoginRewardsTab.") && phone.Network == Reachability.None) // a new day has begun without a signal
            return true;
        if (entry.Contains("Not enough ") && Time.UtcNow - lastOldBalance < TimeSpan.FromSeconds(30)) // the phone has shown an earlier balance
            return true;
        if (entry.Contains("No ad was watched")) // an ad view has expired in the jump
            return HasJustJumped;
        // The answer was lost before the jump, and the service has forgotten it since. Asking again may take several tries.
        if (entry.Contains("This has been claimed already.") || entry.Contains("This reward can't be claimed."))
            return Time.UtcNow - lastJump < TimeSpan.FromMinutes(2);
        if (entry.Contains("Failed to claim level-up rewards.") && Time.UtcNow - lastJump < TimeSpan.FromMinutes(2)) // forgotten, too
            return true;
        if (entry.Contains("The player is on no known map.")) // the signal was lost during the start, which the game has said
            return !known.Contains("GetCurrentSingleplayerMap");
        if (cancellations.Any(entry.Contains))
            return IsSessionEnding;
        if (OtherException().IsMatch(entry))
            return false;
        return HasJustFailed
            || (IsSessionEnding && entry.Contains("Load requirements thrown")) // the next entry has the exception
            || (IsSessionEnding && entry.StartsWith("Has no active run set!")) // the battle screen was loading
            || entry.Contains("The phone has no connection.") || entry.Contains("Invalid session ticket") // some are reported only after retries
            || entry.Contains("The new pace was not stored.") // told at once, but reported when the player goes on to the first run
            || ((phone.Network == Reachability.None || HasDeadSocket) && entry.Contains("connect", StringComparison.OrdinalIgnoreCase))
            || (!phone.LocationEnabled && entry.StartsWith("Location"));
    }

    private static bool IsReturningToParty() => PartyController.Instance.IsInParty && IsReconnecting;

    /// <summary>Leaving a room fails the commands that still wait for their answers.</summary>
    private static bool HasLeftRoom() => !DownstreamController.Instance.IsConnectionMaintenanceActive;

    /// <summary>Matches exceptions other than request failures. These are always bugs, whatever came before.</summary>
    [GeneratedRegex(@"(?<!RequestError|UnhandledGameState)Exception:|Object reference not set")]
    private static partial Regex OtherException();
}
