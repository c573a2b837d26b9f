/*
 * Lets the player enter a party code or accept an invitation, and shows how the attempt goes. A
 * text change runs EnteredCodeChanged, which tidies the text and calls Validate; the controller
 * judges the code, and its result sets the message and the Join button. TryJoin repeats that check
 * only if the controller hasn't confirmed the code, then lets the controller connect. Exceptions
 * known to MessageOf become messages, and others pass on.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Social;
using Trailvex.Client.UI;

namespace Trailvex.Client.Matchmaking;

/// <summary>The join-team screen: an input for a party code, and the list of received invitations.</summary>
public partial class JoinTeamPV : PanelViewSelfController<JoinTeamPVC>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(JoinTeamPV));

    internal ReceivedInvitesListHandler invitesList = null!;
    internal Label searchResult = null!;
    internal TextInput teamCode = null!;
    internal Button join = null!;
    internal Color searchFailure = Palette.Berry;
    internal Color searchNormal = Palette.InkSoft;

    /// <summary>
    /// Valid has a text too, because ShowResult looks up success in the same table and only changes
    /// the colour.
    /// </summary>
    internal ErrorCodeString[]? errorTextMap =
    [
        new(JoinTeamPVC.PartyCodeValidationResult.UnknownError, "That didn't work. Check your connection and try again."),
        new(JoinTeamPVC.PartyCodeValidationResult.Valid, "There they are. Off you go."),
        new(JoinTeamPVC.PartyCodeValidationResult.InvalidCharacters, "A code has only letters, and never an O."),
        new(JoinTeamPVC.PartyCodeValidationResult.InvalidLength, "A code has six letters."),
        new(JoinTeamPVC.PartyCodeValidationResult.EmptyCode, "Type the code that your friend has sent you."),
        new(JoinTeamPVC.PartyCodeValidationResult.AlreadyOnTeam, "You are on this team already."),
        new(JoinTeamPVC.PartyCodeValidationResult.PartyNotFound, "Nobody waits under this code. Ask for a new one."),
    ];

    /// <summary>Sets the input's text. A new code is validated at once; an empty one shows no error.</summary>
    public void SetTeamCodeInput(string text, bool isValid)
    {
        Show("", searchNormal);
        // Setting Text notifies EnteredCodeChanged and so starts the check. Empty text skips the
        // notification, or the screen would at once start searching for nothing.
        if (text.Length == 0)
            teamCode.SetTextWithoutNotify("");
        else
            teamCode.Text = text;
        // Join may be on before the check ends, because TryJoin validates an unconfirmed code
        // itself.
        join.Interactable = isValid || text.Length > 0;
        teamCode.Interactable = true;
    }

    public void EnteredCodeChanged(string value)
    {
        // Input such as " abcdef " becomes "ABCDEF". Writing Text instead would raise the same
        // event and run this method again.
        teamCode.SetTextWithoutNotify(value.Trim().ToUpperInvariant());
        Validate().Forget();
    }

    public void TryJoin() => InternalTryJoinAsync().Forget();

    public FrameTask RefreshInvitesList() => invitesList.Refresh();

    public async FrameTask JoinWithInvite(MissionInvitationDetail inviteDetail)
    {
        try
        {
            await controller.JoinWithInvite(inviteDetail);
        }
        catch (Exception e) when (MessageOf(e) is { } message)
        {
            Show(message, searchFailure);
        }
    }

    public string GetErrorMessage(JoinTeamPVC.PartyCodeValidationResult result) => errorTextMap.MessageFor(result, log);

    /// <summary>Shows the message for a validation result.</summary>
    public void ShowResult(JoinTeamPVC.PartyCodeValidationResult result) =>
        Show(GetErrorMessage(result), result == JoinTeamPVC.PartyCodeValidationResult.Valid ? searchNormal : searchFailure);

    private void Show(string text, Color color) => (searchResult.Text, searchResult.Color) = (text, color);

    private async FrameTask<bool> Validate()
    {
        Show("Searching...", searchNormal);
        join.Interactable = false;
        var result = await controller.ValidateCode(teamCode.Text);
        ShowResult(result);
        return join.Interactable = result == JoinTeamPVC.PartyCodeValidationResult.Valid;
    }

    private async FrameTask InternalTryJoinAsync()
    {
        join.Interactable = teamCode.Interactable = false;
        var canTryAgain = true;
        try
        {
            // After a failed validation, the finally block leaves Join off and the input on, so
            // the player has to edit the code, which starts a new check.
            if (!controller.HasConfirmed(teamCode.Text) && !await Validate())
            {
                canTryAgain = false;
                return;
            }

            // Validate has just turned the button on for a valid code, so it is switched off again
            // while connecting.
            join.Interactable = false;
            await controller.TryJoin(DestroyToken);
            PlayerCustomDataController.Instance.SuspiciousActivityDetected = false;
        }
        catch (Exception e) when (MessageOf(e) is { } message)
        {
            Show(message, searchFailure);
            // After a timeout or with a full party, the same code may work later, so Join comes
            // back. An invalid or closed party keeps it off until the code is changed.
            canTryAgain = e is not (InvalidMatchException or MatchClosedException or MatchClosedToNewPlayersException);
        }
        finally
        {
            teamCode.Interactable = true;
            join.Interactable = canTryAgain;
        }
    }

    /// <summary>
    /// Null means that the error isn't handled here: the exception filters then don't match and it
    /// goes on to the caller. A new arm makes both join paths show its text.
    /// </summary>
    private static string? MessageOf(Exception error) => error switch
    {
        TimeoutException => "Party connection timed out.",
        InvalidMatchException => "Invalid party code.",
        MatchAtMaxCapacityException => "The party is full.",
        MatchClosedException or MatchClosedToNewPlayersException => "The party has closed.",
        RequestErrorException => "Unable to connect to party.",
        _ => null,
    };

    /// <summary>The message shown for a validation result.</summary>
    public record ErrorCodeString(JoinTeamPVC.PartyCodeValidationResult Result, string Message)
        : ValidationText<JoinTeamPVC.PartyCodeValidationResult>(Result, Message);
}
