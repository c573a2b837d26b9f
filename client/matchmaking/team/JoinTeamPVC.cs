using Trailvex.Client.Host;
using Trailvex.Client.RunScreens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Matchmaking;

/// <summary>Takes the player into a friend's party: by code, by invitation or by a link.</summary>
public partial class JoinTeamPVC : KelvadiPVCBehaviour<JoinTeamPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(JoinTeamPVC));

    internal ToastPanelTypeAssetReference failedToConnectToPartyToast = new(MatchmakingPanels.PartyConnectFailedToast);
    internal PanelTypeAssetReference lobbyPanel = new(MatchmakingPanels.Lobby);
    internal PanelTypeAssetReference runPausedPanelRef = new(RunScreenPanels.RunPaused);

    private PanelPusher connectionErrorPusher = null!;
    private PanelPusher runPausedPanelPusher = null!;
    private TurnOffWifiPrompt turnOffWifiPrompt = null!;

    /// <summary>The party of the last code that passed validation.</summary>
    private PartyDetailsResponse? lastValidPartyDetail;
    private int validationVersion;

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        var isValid = ValidateCodeLocally(Device.Phone.Clipboard, out var code, out _);
        View!.SetTeamCodeInput(isValid ? code : "", false);
        DoPopups().Forget();
    }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        FocusCode().Forget();
    }

    /// <summary>Checks the code's format, and that it is not the current party's, without a request.</summary>
    public bool ValidateCodeLocally(string? code, out string correctlyFormattedCode, out PartyCodeValidationResult reason)
    {
        code ??= "";
        correctlyFormattedCode = code.Trim().ToUpperInvariant();
        reason =
            correctlyFormattedCode.Length == 0 ? PartyCodeValidationResult.EmptyCode
            : code.Length != partyController.PartyCodeLength ? PartyCodeValidationResult.InvalidLength
            : code == partyController.PartyCode ? PartyCodeValidationResult.AlreadyOnTeam
            : !code.IsValidPartyCodeValue() ? PartyCodeValidationResult.InvalidCharacters
            : PartyCodeValidationResult.Valid;
        return reason == PartyCodeValidationResult.Valid;
    }

    /// <summary>Validates the code locally, then looks the party up and stores it for <see cref="TryJoin"/>.</summary>
    /// <exception cref="OperationCanceledException">A newer validation has started meanwhile.</exception>
    public async FrameTask<PartyCodeValidationResult> ValidateCode(string? enteredCode)
    {
        var validation = ++validationVersion;
        if (!ValidateCodeLocally(enteredCode, out var code, out var reason))
            return reason;

        log.Info("Locally validated party code, checking with server");
        var (party, result) = await FindParty(code);
        if (validation != validationVersion)
            throw new OperationCanceledException("A newer code has taken the place of this one.");
        if (party != null)
            lastValidPartyDetail = party;
        return result;
    }

    /// <summary>True when this code is the last one that passed validation, so <see cref="TryJoin"/> would join its party.</summary>
    public bool HasConfirmed(string code) => lastValidPartyDetail?.PartyCode == code;

    /// <summary>Waits a frame: the stack unlocks the input after the panel has appeared.</summary>
    private async FrameTask FocusCode()
    {
        await FrameTask.NextFrame();
        if (IsVisible)
            View!.teamCode.Focus();
    }

    private async FrameTask<(PartyDetailsResponse? Party, PartyCodeValidationResult Result)> FindParty(string code)
    {
        try
        {
            var party = await partyController.GetPartyDetails(code);
            return (party, party == null ? PartyCodeValidationResult.UnknownError : PartyCodeValidationResult.Valid);
        }
        catch (RequestErrorException e)
        {
            return (null, e.ErrorCode == PlayFabErrorCode.PartyNotFound ? PartyCodeValidationResult.PartyNotFound : PartyCodeValidationResult.UnknownError);
        }
    }

    protected override void Awake()
    {
        base.Awake();
        connectionErrorPusher = SceneObject.AddPusher(StackName.Main, MatchmakingPanels.TeamConnectionError);
        turnOffWifiPrompt = new(SceneObject);
        runPausedPanelPusher = SceneObject.AddPusher(StackName.Main, RunScreenPanels.RunPaused);
    }

    private async FrameTask DoPopups()
    {
        await FrameTask.NextFrame(DestroyToken);
        await turnOffWifiPrompt.CheckAndPushTurnOffWifi();
    }

    public enum PartyCodeValidationResult
    {
        UnknownError = 0,
        Valid = 1,
        InvalidCharacters = 2,
        InvalidLength = 3,
        EmptyCode = 4,
        AlreadyOnTeam = 5,
        PartyNotFound = 6,
    }
}
