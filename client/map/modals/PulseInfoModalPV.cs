/*
 * Turns the two buttons of the popup into a result. Each handler stores LastResult before it ends
 * the modal, because the controller reads that property once its wait is over.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

public partial class PulseInfoModalPV : AbstractGenericModalPopupPV<PulseInfoModalPVC, PulseInfoModalPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PulseInfoModalPV));

    /// <summary>
    /// Holds None until a button has been pressed.
    /// </summary>
    public PulseInfoModalPVC.EPulseInfoModalResult LastResult { get; set; }

    public void OnCompletePressed()
    {
        LastResult = PulseInfoModalPVC.EPulseInfoModalResult.Complete;
        OnFinished();
    }

    public void OnCancelPressed()
    {
        LastResult = PulseInfoModalPVC.EPulseInfoModalResult.Cancelled;
        OnCancelled();
    }

    public override void OnShowPopup() => log.Info("PulseInfoModalPV.OnShowPopup: showing pulse info modal");

    public override void OnHidePopup() => log.Info("PulseInfoModalPV.OnHidePopup: hiding pulse info modal");
}
