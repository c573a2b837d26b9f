/*
 * Shows up to four buttons, texts and colours from fields that must be set before the popup is
 * shown, and records which button was pressed. The base class calls OnShowPopup after the show
 * animation, which copies the fields into the controls, and OnHidePopup after hiding, which wipes
 * both. A press stores its result in lastResult and then completes the base class's wait. Because
 * hiding clears the fields, they have to be supplied again for each show.
 */
namespace Trailvex.Client.UI;

/// <summary>A popup with up to three buttons and a footer button, in colours set by the caller.</summary>
public partial class GenericThreeButtonModalPopupPV : AbstractGenericModalPopupPV<GenericThreeButtonModalPopupPVC, GenericThreeButtonModalPopupPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(GenericThreeButtonModalPopupPV));

    internal string? headerText;
    internal string? messageText;
    internal string? actionText;
    internal bool displayActionTextBeforeMessageText;
    internal Color headerBackgroundImageColor = Color.White;
    internal Color backgroundImageColor = Color.White;
    internal Color bodyImageColor = Color.White;
    internal GenericModalPopupButtonDetails? button1Details;
    internal GenericModalPopupButtonDetails? button2Details;
    internal GenericModalPopupButtonDetails? button3Details;
    internal GenericModalPopupButtonDetails? footerButtonDetails;

    internal Label Header = null!;
    internal Label Message = null!;
    internal Label ActionBeforeMessage = null!;
    internal Label ActionAfterMessage = null!;
    internal Image HeaderBackgroundImage = null!;
    internal Image BackgroundImage = null!;
    internal Image BodyImage = null!;
    internal Button Button1 = null!;
    internal Label Button1Label = null!;
    internal TriggerButtonOnAndroidBackButtonPressed TriggerButton1 = null!;
    internal Button Button2 = null!;
    internal Label Button2Label = null!;
    internal TriggerButtonOnAndroidBackButtonPressed TriggerButton2 = null!;
    internal Button Button3 = null!;
    internal Label Button3Label = null!;
    internal TriggerButtonOnAndroidBackButtonPressed TriggerButton3 = null!;
    internal Button FooterTextButton = null!;
    internal Label FooterButtonLabel = null!;
    internal TriggerButtonOnAndroidBackButtonPressed TriggerFooterButton = null!;
    internal SceneObject FooterContainer = null!;

    /// <summary>
    /// Written only by a button press and left alone by Clear, so it can be read after the popup is
    /// hidden. A dismissal doesn't change it: it keeps the value of the last press, or None if
    /// there was none.
    /// </summary>
    private EGenericThreeButtonModalResult lastResult;

    public EGenericThreeButtonModalResult LastResult => lastResult;

    /// <summary>
    /// The content is filled in first, so that the body appears with its final texts and buttons.
    /// </summary>
    public override void OnShowPopup()
    {
        Setup();
        motion.ShowBody();
    }

    public override void OnHidePopup() => Clear();

    public void OnButton1Pressed() => OnButtonPressed(button1Details);
    public void OnButton2Pressed() => OnButtonPressed(button2Details);
    public void OnButton3Pressed() => OnButtonPressed(button3Details);
    public void OnFooterButtonPressed() => OnButtonPressed(footerButtonDetails);

    /// <summary>
    /// SetupBackButtonTriggers must come last, because it chooses among the triggers that the
    /// SetupButton calls have enabled.
    /// </summary>
    public void Setup()
    {
        Header.Text = headerText!;
        SetupMessageText();
        SetupActionText();
        ShowColors();
        SetupButton(button1Details, Button1, Button1Label, TriggerButton1);
        SetupButton(button2Details, Button2, Button2Label, TriggerButton2);
        SetupButton(button3Details, Button3, Button3Label, TriggerButton3);
        SetupButton(footerButtonDetails, FooterTextButton, FooterButtonLabel, TriggerFooterButton);
        // Follows whether footer details exist, while the button inside also needs a label and a
        // result other than None.
        FooterContainer.SetActive(footerButtonDetails != null);
        SetupBackButtonTriggers();
    }

    public void SetupMessageText() => ShowText(Message, messageText);

    /// <summary>
    /// Both labels are set on each call, one of them with null, so the label on the unused side is
    /// hidden. With no action text, both are hidden.
    /// </summary>
    public void SetupActionText()
    {
        ShowText(ActionBeforeMessage, displayActionTextBeforeMessageText ? actionText : null);
        ShowText(ActionAfterMessage, displayActionTextBeforeMessageText ? null : actionText);
    }

    /// <summary>
    /// Hides the button when the details are null, the label is blank or the result is None; the
    /// label then keeps its old text. The trigger is enabled along with the button, which makes
    /// Trigger.Enabled the mark of a shown button in SetupBackButtonTriggers.
    /// </summary>
    public void SetupButton(GenericModalPopupButtonDetails? details, Button button, Label label, TriggerButtonOnAndroidBackButtonPressed trigger)
    {
        var isDisplayed = details is { IsDisplayed: true };
        if (isDisplayed)
            label.Text = details!.label!;
        button.SceneObject.SetActive(isDisplayed);
        trigger.Enabled = isDisplayed;
    }

    /// <summary>Binds the back key to one button only: the one that cancels, else the footer if it is shown, else the first button that is.</summary>
    public void SetupBackButtonTriggers()
    {
        (TriggerButtonOnAndroidBackButtonPressed Trigger, GenericModalPopupButtonDetails? Details)[] buttons =
        [
            (TriggerFooterButton, footerButtonDetails), (TriggerButton1, button1Details), (TriggerButton2, button2Details), (TriggerButton3, button3Details),
        ];
        // True sorts before false and the sort is stable, so ties keep the array order. With no
        // footer, Button1 answering Button1 and Button2 answering Cancelled, the back key goes to
        // Button2; if neither answers Cancelled, it goes to Button1. An enabled trigger has
        // non-null details, as SetupButton ensures. With no button shown, the default tuple gives
        // a null trigger.
        var pressed = buttons.Where(button => button.Trigger.Enabled)
            .OrderByDescending(button => button.Details!.result == EGenericThreeButtonModalResult.Cancelled).FirstOrDefault().Trigger;
        // Compares with the chosen trigger, so a null choice disables all four.
        foreach (var (trigger, _) in buttons)
            trigger.Enabled = trigger == pressed;
    }

    /// <summary>
    /// Returns fields and controls to a neutral state, so that the next show can't display this
    /// one's texts, colours or buttons. With the details gone, a late press is ignored by
    /// OnButtonPressed.
    /// </summary>
    public void Clear()
    {
        headerBackgroundImageColor = backgroundImageColor = bodyImageColor = Color.White;
        ShowColors();
        foreach (var label in (Label[])[Header, Message, ActionBeforeMessage, ActionAfterMessage, Button1Label, Button2Label, Button3Label, FooterButtonLabel])
            label.Text = "";
        ActionBeforeMessage.SceneObject.SetActive(false);
        // Matches the flag reset below: when it is false, the action text belongs after the
        // message.
        ActionAfterMessage.SceneObject.SetActive(true);
        displayActionTextBeforeMessageText = false;
        foreach (var button in (Button[])[Button1, Button2, Button3, FooterTextButton])
            button.SceneObject.SetActive(false);
        headerText = actionText = messageText = null;
        button1Details = button2Details = button3Details = footerButtonDetails = null;
    }

    private void OnButtonPressed(GenericModalPopupButtonDetails? details)
    {
        if (details == null)
            return; // the popup is closing and has been cleared
        log.InfoFormat("Button was pressed {0}", details.result);
        // Stored before OnFinished, since completing the wait can resume code that reads
        // LastResult.
        lastResult = details.result;
        OnFinished();
    }

    private void ShowColors()
    {
        HeaderBackgroundImage.Color = headerBackgroundImageColor;
        BackgroundImage.Color = backgroundImageColor;
        BodyImage.Color = bodyImageColor;
    }

    /// <summary>
    /// A null or empty text hides the label and leaves its old content in place; any other text
    /// shows it.
    /// </summary>
    private static void ShowText(Label label, string? text)
    {
        label.SceneObject.SetActive(!string.IsNullOrEmpty(text));
        if (!string.IsNullOrEmpty(text))
            label.Text = text;
    }
}
