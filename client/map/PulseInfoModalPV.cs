/*
 * Records which of the popup's two buttons was pressed and only then ends the modal, so that
 * whoever waits for the end finds the result already set.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>What pulses are, in a few words.</summary>
public partial class PulseInfoModalPV : AbstractGenericModalPopupPV<PulseInfoModalPVC, PulseInfoModalPV>
{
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
}
