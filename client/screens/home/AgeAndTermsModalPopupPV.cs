/*
 * Holds the rules of the consent popup. The controller calls Setup before a showing, each tick
 * then refreshes the hint and the submit button, and either answer goes through Answer. That
 * stores the result and calls OnFinished, after which the controller reads LastResult.
 */
using Trailvex.Client.Host;
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>Checkboxes for the terms, the privacy policy and the minimum age. All three must be ticked to submit.</summary>
public partial class AgeAndTermsModalPopupPV : AbstractGenericModalPopupPV<AgeAndTermsModalPopupPVC, AgeAndTermsModalPopupPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(AgeAndTermsModalPopupPV));

    internal Toggle termsCheckbox = null!;
    internal Toggle privacyCheckbox = null!;
    internal Toggle ageCheckbox = null!;
    internal SceneObject checkboxesCompleted = null!;
    internal SceneObject checkboxesIncompleted = null!;
    internal Button submitButton = null!;
    internal string termsUrl = ServicePages.Terms;
    internal string privacyUrl = ServicePages.Privacy;

    /// <summary>
    /// None until the first answer. Setup doesn't reset it, so it is meaningful only after the
    /// popup has finished.
    /// </summary>
    public AgeAndTermsModalPopupPVC.EAgeAndTermsModalResults LastResult { get; private set; }

    public void Setup()
    {
        log.Info("AgeAndTermsModalPopupPV.Setup: setting up modal");
        termsCheckbox.IsOn = privacyCheckbox.IsOn = ageCheckbox.IsOn = false;
        // Called explicitly so that the hint and the button are right even if no box changed its
        // value above.
        OnAnyCheckboxUpdated();
    }

    public bool AllCheckboxesToggled() => termsCheckbox.IsOn && privacyCheckbox.IsOn && ageCheckbox.IsOn;

    /// <summary>
    /// Works from the current state of the boxes, not from the one that changed, so the order of
    /// ticking doesn't matter. With two ticked the hint stays and submit is disabled; the third
    /// swaps the texts and enables it, and clearing any one reverses that.
    /// </summary>
    public void OnAnyCheckboxUpdated()
    {
        var isComplete = AllCheckboxesToggled();
        checkboxesCompleted.SetActive(isComplete);
        checkboxesIncompleted.SetActive(!isComplete);
        submitButton.Interactable = isComplete;
    }

    public void OnTermsButton() => ServicePages.Open(termsUrl);
    public void OnPrivacyButton() => ServicePages.Open(privacyUrl);

    /// <summary>
    /// Doesn't check the boxes itself: the button's Interactable state is what keeps an incomplete
    /// form from being submitted.
    /// </summary>
    public void OnSubmitButton()
    {
        log.Info("AgeAndTermsModalPopupPV.OnSubmitButton: user clicked submit");
        Answer(AgeAndTermsModalPopupPVC.EAgeAndTermsModalResults.Accepted);
    }

    public void OnCancelButton()
    {
        log.Info("AgeAndTermsModalPopupPV.OnCancelButton: user clicked cancel");
        Answer(AgeAndTermsModalPopupPVC.EAgeAndTermsModalResults.Cancelled);
    }

    public override void OnShowPopup() => log.Info("AgeAndTermsModalPopupPV.OnShowPopup: showing terms modal");
    public override void OnHidePopup() => log.Info("AgeAndTermsModalPopupPV.OnHidePopup: hiding terms modal");

    private void Answer(AgeAndTermsModalPopupPVC.EAgeAndTermsModalResults result)
    {
        // Must be set before OnFinished, since whoever waits for the popup reads it once the wait
        // ends.
        LastResult = result;
        OnFinished();
    }
}
