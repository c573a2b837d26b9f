/*
 * Turns values set on a component into a three-button popup and then into a run of actions.
 * ShowModalAsync finds the panel type, pushes the popup with details built from the fields, maps
 * the result to a button name and action list, executes that list and pops the popup. The buttons
 * flags are consulted twice: once to decide which details the popup gets, and again to decide
 * whether a result has actions. A missing helper, a missing panel type or a popup that was not
 * displayed ends the call with a log entry and runs no actions.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Shows the three-button popup from a layout, and runs the actions configured for the pressed button.</summary>
public class GenericThreeButtonModalBehaviour : Component
{
    private static readonly ILog log = LogManager.GetLogger(nameof(GenericThreeButtonModalBehaviour));

    /// <summary>
    /// Decides which buttons are offered, whatever texts and actions are filled in below. Button1 |
    /// FooterButton is 1 + 8 = 9, which lacks the bits 2 and 4, so the second and third buttons
    /// stay hidden.
    /// </summary>
    public VisibleButtons buttons = VisibleButtons.Button1;
    public Color backgroundColor = GenericThreeButtonModalPopupPVC.DefaultBackgroundColor;
    public string? headerText;
    public Color bodyColor = GenericThreeButtonModalPopupPVC.DefaultBodyColor;
    public string? bodyMessageText;
    public bool displayBodyActionTextBeforeBodyMessageText;
    public string? bodyActionText;
    public string? button1Text;
    public List<AnyAction?> onButton1Pressed = [];
    public string? button2Text;
    public List<AnyAction?> onButton2Pressed = [];
    public string? button3Text;
    public List<AnyAction?> onButton3Pressed = [];
    public string? footerButtonText;

    /// <summary>Also run when the popup is dismissed without an answer.</summary>
    public List<AnyAction?> onFooterButtonPressed = [];

    public bool DisplayButton1 => buttons.HasFlag(VisibleButtons.Button1);
    public bool DisplayButton2 => buttons.HasFlag(VisibleButtons.Button2);
    public bool DisplayButton3 => buttons.HasFlag(VisibleButtons.Button3);
    public bool DisplayFooterButton => buttons.HasFlag(VisibleButtons.FooterButton);

    /// <summary>
    /// Null when the flag is off. With the flag on but a blank text, details are still created, and
    /// their IsDisplayed then keeps the button hidden.
    /// </summary>
    public GenericModalPopupButtonDetails? CreateButton1PopupDetails() =>
        DisplayButton1 ? new(button1Text, EGenericThreeButtonModalResult.Button1) : null;

    public GenericModalPopupButtonDetails? CreateButton2PopupDetails() =>
        DisplayButton2 ? new(button2Text, EGenericThreeButtonModalResult.Button2) : null;

    public GenericModalPopupButtonDetails? CreateButton3PopupDetails() =>
        DisplayButton3 ? new(button3Text, EGenericThreeButtonModalResult.Button3) : null;

    /// <summary>
    /// The footer answers Cancelled instead of a value of its own, so pressing it and dismissing
    /// the popup lead to the same actions. That value also gives it the first claim on the back
    /// key.
    /// </summary>
    public GenericModalPopupButtonDetails? CreateFooterButtonPopupDetails() =>
        DisplayFooterButton ? new(footerButtonText, EGenericThreeButtonModalResult.Cancelled) : null;

    public void ShowModalAndForget() => ShowModalAsync().Forget();

    /// <summary>Shows the popup, runs the pressed button's actions, and only then pops it.</summary>
    public async FrameTask ShowModalAsync()
    {
        // FindPanelType has already logged the reason when it returns null.
        if (await FindPanelType() is not { } panelType)
            return;
        log.Debug("Attempting to display generic popup modal.");
        // Assigned by SetUp and needed for the pop, since the push returns only the displayed flag
        // and the result.
        GenericThreeButtonModalPopupPVC? popup = null;
        var (displayed, result) = await PVCHelper.Instance
            .MainPVCActionThenPushModal<GenericThreeButtonModalPopupPVC, GenericThreeButtonModalPopupPV, EGenericThreeButtonModalResult>(panelType, SetUp);
        if (!displayed)
        {
            log.Warn("Generic popup modal was not displayed.");
            return;
        }

        // A null name means that the result is not a button's; a null list means that the button's
        // flag is off.
        var (buttonName, actions) = ActionsFor(result);
        try
        {
            if (buttonName == null)
                log.Warn("Generic popup modal was displayed. Got an unexpected EGenericThreeButtonModalResult.None result.");
            else if (actions is not { Count: > 0 })
                log.Debug($"Button '{buttonName}' was pressed. No actions configured to be executed for the button press.");
            else
                await Execute(actions, buttonName);
        }
        finally
        {
            // In a finally block so that the popup also goes away when an action throws or is
            // cancelled. The popup is taken to be non-null because a displayed popup has been
            // through SetUp.
            await PVCHelper.Instance.PopMain(popup!);
            if (actions is { Count: > 0 })
                log.Debug($"Finished executing actions for '{buttonName}' button pressed.");
        }

        void SetUp(GenericThreeButtonModalPopupPVC pvc)
        {
            // Reads the fields at the time of the push, so changes made to them before
            // ShowModalAsync is called show up in the popup.
            pvc.SetupDetails(
                headerText,
                bodyMessageText,
                bodyActionText,
                backgroundColor,
                bodyColor,
                CreateButton1PopupDetails(),
                CreateButton2PopupDetails(),
                CreateButton3PopupDetails(),
                CreateFooterButtonPopupDetails(),
                displayBodyActionTextBeforeBodyMessageText);
            popup = pvc;
        }
    }

    private static async FrameTask<PanelType?> FindPanelType()
    {
        // Checked before Instance is used, so that a missing helper gives a log entry and no
        // popup.
        if (!ScriptableSingleton<PVCHelper>.InstanceExists)
        {
            log.Error("PVCHelper instance does not exist. Cannot display generic popup modal!");
            return null;
        }

        var type = await PVCHelper.Instance.GenericThreeButtonPopupPanelType.LoadIfAny();
        if (type == null)
            log.Error("PVCHelper.GenericThreeButtonPopupPanelType has not been configured with a panel type. Cannot display generic popup modal!");
        return type;
    }

    /// <summary>
    /// Each list is returned only while its flag is set. A dismissal with the FooterButton flag off
    /// therefore gives ("FooterButton", null), and nothing runs even if onFooterButtonPressed has
    /// entries.
    /// </summary>
    private (string? ButtonName, List<AnyAction?>? Actions) ActionsFor(EGenericThreeButtonModalResult result) => result switch
    {
        EGenericThreeButtonModalResult.Button1 => ("Button1", DisplayButton1 ? onButton1Pressed : null),
        EGenericThreeButtonModalResult.Button2 => ("Button2", DisplayButton2 ? onButton2Pressed : null),
        EGenericThreeButtonModalResult.Button3 => ("Button3", DisplayButton3 ? onButton3Pressed : null),
        EGenericThreeButtonModalResult.Cancelled => ("FooterButton", DisplayFooterButton ? onFooterButtonPressed : null),
        _ => (null, null),
    };

    private static async FrameTask Execute(List<AnyAction?> actions, string buttonName)
    {
        try
        {
            log.DebugFormat("Button '{0}' was pressed. Executing {1} actions for this button press.", buttonName, actions.Count);
            // Actions run one at a time in list order, each awaited before the next starts. A null
            // entry is skipped with a warning, while an exception ends the loop and leaves the
            // remaining actions unexecuted.
            foreach (var action in actions)
            {
                if (action == null)
                    log.Warn($"One of the '{buttonName}' actions was null! This should not happen!");
                else
                    await action.ExecuteActionAsync();
            }
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            // Cancellation is filtered out above and passes to the caller without this log entry.
            // Other exceptions are logged and rethrown, and reach the caller after the popup has
            // been popped.
            log.Error("Exception was thrown while attempting to execute actions for modal button.", e);
            throw;
        }
    }

    [Flags]
    public enum VisibleButtons
    {
        /// <summary>
        /// Each value is a separate bit so that they can be combined. They are not interchangeable
        /// with EGenericThreeButtonModalResult, where Button3 is 3 and not 4.
        /// </summary>
        None = 0,
        Button1 = 1,
        Button2 = 2,
        Button3 = 4,
        FooterButton = 8,
    }
}
