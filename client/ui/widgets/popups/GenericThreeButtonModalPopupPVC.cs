/*
 * Carries the texts, colours and button details of a three-button question to the popup's view,
 * and the answer back. SetupDetails stores them in fields, ViewWillAppear copies the fields to the
 * view, WaitForModalCompletedOrCancelled reports the result, and ViewDidDisappear wipes both view
 * and fields. Details therefore last for one showing and must be set again before the next.
 * SetupPvc sets and pushes in one call, while Ask runs questions from several callers one after
 * another.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Asks a question in the three-button popup. Call <see cref="SetupDetails"/> before every push; the caller also pops the popup.</summary>
public partial class GenericThreeButtonModalPopupPVC : KelvadiPVCModalBehaviour<GenericThreeButtonModalPopupPV, EGenericThreeButtonModalResult>
{
    public static readonly Color DefaultBackgroundColor = ColorExt.FromHex("1B6AF9");
    public static readonly Color DefaultBodyColor = ColorExt.FromHex("D7D8F2");

    private static readonly ILog log = LogManager.GetLogger(nameof(GenericThreeButtonModalPopupPVC));

    /// <summary>This popup's own panel type.</summary>
    internal PanelTypeAssetReference GenericModalPopupAssetRef = new(WidgetPanels.ThreeButtonPopup);

    /// <summary>
    /// Tail of the question queue: completes when the newest question passed to Ask has ended. It
    /// starts completed, so the first question doesn't wait.
    /// </summary>
    private Task lastQuestion = Task.CompletedTask;
    private string? headerText;
    private string? messageText;
    private string? actionText;
    private bool actionTextBeforeMessage;
    private Color backgroundImageColor = Color.White;
    private Color bodyImageColor = Color.White;
    private GenericModalPopupButtonDetails? button1Details;
    private GenericModalPopupButtonDetails? button2Details;
    private GenericModalPopupButtonDetails? button3Details;
    private GenericModalPopupButtonDetails? footerButtonDetails;

    /// <summary>Sets what the popup shows when it next appears.</summary>
    /// <param name="fb">The footer button.</param>
    public void SetupDetails(
        string? header,
        string? message,
        string? action,
        Color backgroundColor,
        Color bodyColor,
        GenericModalPopupButtonDetails? b1,
        GenericModalPopupButtonDetails? b2,
        GenericModalPopupButtonDetails? b3,
        GenericModalPopupButtonDetails? fb,
        bool actionTextFirst)
    {
        (headerText, messageText, actionText, actionTextBeforeMessage) = (header, message, action, actionTextFirst);
        (backgroundImageColor, bodyImageColor) = (backgroundColor, bodyColor);
        (button1Details, button2Details, button3Details, footerButtonDetails) = (b1, b2, b3, fb);
    }

    /// <summary><see cref="SetupDetails"/> for the usual case: at most two buttons, no footer, the default colours.</summary>
    public void SetupQuestion(
        string header,
        string message,
        GenericModalPopupButtonDetails? first,
        GenericModalPopupButtonDetails second,
        string? action = null,
        Color? backgroundColor = null) =>
        SetupDetails(header, message, action, backgroundColor ?? DefaultBackgroundColor, DefaultBodyColor, first, second, null, null, actionTextFirst: false);

    /// <summary>Pushes the popup with these details and waits until it is answered. Doesn't pop it.</summary>
    public async FrameTask SetupPvc(
        string? header,
        string? message,
        string? action,
        Color backgroundColor,
        Color bodyColor,
        GenericModalPopupButtonDetails? b1,
        GenericModalPopupButtonDetails? b2,
        GenericModalPopupButtonDetails? b3,
        GenericModalPopupButtonDetails? fb,
        bool actionTextFirst)
    {
        log.Info("Setup panel: " + header);
        // The details are set in the callback, on whichever instance the helper passes in, so this
        // object's own fields stay untouched unless it is that instance.
        await pvcHelper.MainPVCActionThenPushModal<GenericThreeButtonModalPopupPVC, GenericThreeButtonModalPopupPV, EGenericThreeButtonModalResult>(
            GenericModalPopupAssetRef,
            popup => popup.SetupDetails(header, message, action, backgroundColor, bodyColor, b1, b2, b3, fb, actionTextFirst));
    }

    public override async FrameTask<EGenericThreeButtonModalResult> WaitForModalCompletedOrCancelled()
    {
        // Held in a local so that the result is read from the view that was waited on, even if
        // View changes meanwhile.
        var view = View!;
        if (await view.WaitForModalCompleteOrCancelled())
            return view.LastResult;
        log.Info("Cancelled modal panel.");
        return EGenericThreeButtonModalResult.Cancelled;
    }

    /// <summary>
    /// The fields reach the view here and nowhere else, so calling SetupDetails while the popup is
    /// showing doesn't change what it displays.
    /// </summary>
    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        var view = View!;
        (view.headerText, view.messageText, view.actionText) = (headerText, messageText, actionText);
        view.displayActionTextBeforeMessageText = actionTextBeforeMessage;
        view.headerBackgroundImageColor = view.backgroundImageColor = backgroundImageColor;
        view.bodyImageColor = bodyImageColor;
        (view.button1Details, view.button2Details, view.button3Details, view.footerButtonDetails) =
            (button1Details, button2Details, button3Details, footerButtonDetails);
    }

    public override void ViewDidDisappear()
    {
        base.ViewDidDisappear();
        View?.Clear();
        Clear();
    }

    /// <summary>
    /// Resets to empty texts and white, not to DefaultBackgroundColor and DefaultBodyColor, so
    /// those have to be passed again with the next question.
    /// </summary>
    public void Clear()
    {
        button1Details = button2Details = button3Details = footerButtonDetails = null;
        backgroundImageColor = bodyImageColor = Color.White;
        headerText = messageText = actionText = "";
        actionTextBeforeMessage = false;
    }

    /// <summary>Queues questions: each waits until the previous one is answered and has left the screen.</summary>
    internal override async Task<TOutcome> Ask<TOutcome>(Func<Task<TOutcome>> question)
    {
        // The swap happens before the first await, so calls made in turn on one thread form a
        // chain: with A, B and C, B waits for A's task and C for B's. An await above it would let
        // two questions wait for the same predecessor and then run together.
        var (previous, answered) = (lastQuestion, new TaskCompletionSource());
        lastQuestion = answered.Task;
        try
        {
            if (!previous.IsCompleted)
            {
                // This task comes from a TaskCompletionSource that is completed by SetResult
                // alone, so a question that throws doesn't make the ones behind it throw.
                await previous;
                await FrameTask.NextFrame(); // lets the previous caller pop the popup
            }

            // ViewDidDisappear wipes the details, so a question that sets them must not start
            // until the previous showing is over.
            if (State == PanelViewControllerState.Appeared)
                await HideAsync();
            if (State == PanelViewControllerState.Disappearing)
                await FrameTask.WaitUntil(() => State != PanelViewControllerState.Disappearing);
            return await question();
        }
        finally
        {
            // Runs on failure too; otherwise an exception in one question would leave the later
            // ones waiting for ever.
            answered.SetResult();
        }
    }
}
