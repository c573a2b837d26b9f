/*
 * Connects the description field, status line and submit button to the controller. Each edit is
 * validated by the controller, which stores a valid text; submitting then sends that stored text,
 * not the field's content. The submit button is therefore kept in step with the last validation.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

public partial class BugReportPV : PanelViewSelfController<BugReportPVC>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(BugReportPV));

    /// <summary>The status line, for the validation message and the result of submitting.</summary>
    internal Label searchResult = null!;
    internal TextInput bugReportField = null!;
    internal Button submit = null!;
    internal ErrorCodeString[]? errorTextMap;
    internal Color searchFailure;
    internal Color searchNormal;

    /// <summary>
    /// Fills the field without raising its change event, so the caller must start validation
    /// itself. Until then, any non-empty text enables submitting and an empty one with isValid
    /// false disables it.
    /// </summary>
    public void SetBugReportInput(string text, bool isValid)
    {
        bugReportField.SetTextWithoutNotify(text);
        submit.Interactable = isValid || text.Length > 0;
        bugReportField.Interactable = true;
    }

    /// <summary>Handler for the description's value-changed event.</summary>
    public void EnteredBugReportChanged(string value) => EnteredBugReportChangedAsync(value).Forget();

    public void TrySubmitBug()
    {
        // Locks both controls during the synchronous submit. They are unlocked after a failure
        // too, so the player can retry; after a success the controller has already hidden the
        // button.
        submit.Interactable = bugReportField.Interactable = false;
        controller.TrySubmitBug();
        submit.Interactable = bugReportField.Interactable = true;
    }

    public string GetErrorMessage(BugReportPVC.BugValidationResult result) => errorTextMap.MessageFor(result, log);

    internal void ShowStatus(string text, bool isFailure) => (searchResult.Text, searchResult.Color) = (text, isFailure ? searchFailure : searchNormal);

    private async FrameTask EnteredBugReportChangedAsync(string value)
    {
        bugReportField.Text = value;
        ShowStatus("Validating...", isFailure: false);
        // Stays off until the result is in, since the controller may still hold an earlier text.
        // With the default minimum of 10, nine characters leave it off and ten that aren't all
        // blank turn it on.
        submit.Interactable = false;
        var result = await controller.ValidateBugReport(bugReportField.Text);
        var isValid = result == BugReportPVC.BugValidationResult.Valid;
        ShowStatus(GetErrorMessage(result), !isValid);
        submit.Interactable = isValid;
    }

    internal sealed record ErrorCodeString(BugReportPVC.BugValidationResult Result, string Message)
        : ValidationText<BugReportPVC.BugValidationResult>(Result, Message);
}
