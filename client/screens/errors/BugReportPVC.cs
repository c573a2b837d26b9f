using Trailvex.Client.Services;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Takes a player's description of a problem and opens it in the mail app, with the logs attached.</summary>
public class BugReportPVC : KelvadiPVCBehaviour<BugReportPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(BugReportPVC));

    internal PanelPopper panelPopper = null!;
    internal int minBugReportLength = 10;

    /// <summary>The last valid description, which is the one that is submitted.</summary>
    private string bugReport = "";

    /// <summary>Pre-fills the description from the clipboard, if that holds a valid one.</summary>
    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        var copied = Device.Phone.Clipboard;
        if (ValidateBugReportLocally(copied, out var description, out _))
        {
            View!.SetBugReportInput(description, false);
            View.EnteredBugReportChanged(description);
        }
        else
        {
            View!.SetBugReportInput("", false);
        }

        View.submit.SceneObject.SetActive(true);
    }

    public bool ValidateBugReportLocally(string? bugReport, out string correctlyFormattedBugReport, out BugValidationResult reason)
    {
        correctlyFormattedBugReport = bugReport ?? "";
        var isValid = !string.IsNullOrWhiteSpace(bugReport) && bugReport.Length >= minBugReportLength;
        reason = isValid ? BugValidationResult.Valid : BugValidationResult.InvalidLength;
        return isValid;
    }

    public FrameTask<BugValidationResult> ValidateBugReport(string? enteredCode)
    {
        if (ValidateBugReportLocally(enteredCode, out var description, out var reason))
            bugReport = description;
        return FrameTask<BugValidationResult>.FromResult(reason);
    }

    /// <summary>Opens the mail app with the report. On failure, shows the exception's message and returns false.</summary>
    public bool TrySubmitBug()
    {
        try
        {
            LoggingController.Instance.ShareAllZipped(bugReport);
            View!.ShowStatus("Bug is submitted! You can exit this panel now.", isFailure: false);
            View.submit.SceneObject.SetActive(false);
            ClientAnalyticsController.Instance.SubmitBug();
            return true;
        }
        catch (Exception e)
        {
            log.Error($"RequestErrorException: {e.Message}");
            View!.ShowStatus(e.Message, isFailure: true);
            return false;
        }
    }

    protected override void Awake()
    {
        base.Awake();
        panelPopper = SceneObject.AddPopper(StackName.Main);
    }

    public enum BugValidationResult
    {
        Valid = 0,
        InvalidLength = 1,
    }
}
