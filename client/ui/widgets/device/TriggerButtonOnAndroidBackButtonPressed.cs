namespace Trailvex.Client.UI;

/// <summary>Lets the back key press the button on its object.</summary>
public class TriggerButtonOnAndroidBackButtonPressed : AndroidBackButtonBehaviour
{
    private static readonly ILog log = LogManager.GetLogger(nameof(TriggerButtonOnAndroidBackButtonPressed));

    private Button? btn;

    /// <summary>Raised before the button is pressed, even when the object has no button.</summary>
    public BoundEvent eventTriggerOverride { get; } = new();

    public void ClickButton()
    {
        if (!IsInCurrentPanel)
        {
            log.InfoFormat("{0}:{1}: other panel interference P:{2}", panelName, nameof(ClickButton), panelCurrent);
            return;
        }

        log.InfoFormat("{0}:{1}", panelName, nameof(ClickButton));
        Input.Take(KeyCode.Escape); // the press may bring another screen to the front in this frame
        eventTriggerOverride.Invoke();
        if (btn is { IsInteractable: true })
            btn.OnSubmit();
    }

    protected override void Awake()
    {
        base.Awake();
        btn = GetComponent<Button>();
    }

    protected override void OnEscapePressed()
    {
        log.InfoFormat("{0}:{1}: Escape pressed", panelName, nameof(Update));
        ClickButton();
    }
}
