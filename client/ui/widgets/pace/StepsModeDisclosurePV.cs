/*
 * Holds the controls and the two looks that Layout fills in, and switches title and banner colour
 * together when the controller calls SetAsWarning.
 */
namespace Trailvex.Client.UI;

/// <summary>Explains steps mode, styled as information or as a warning.</summary>
public partial class StepsModeDisclosurePV : AbstractGenericModalPopupPV<StepsModeDisclosurePVC, StepsModeDisclosurePV>
{
    internal Label titleText = null!;
    internal Image bgImage = null!;
    internal string infoTitle = "";
    internal string warningTitle = "";
    internal FigmaSwatch redColor = null!;
    internal FigmaSwatch blueColor = null!;

    /// <summary>
    /// Sets both properties on every call, so a reused popup drops its earlier style.
    /// </summary>
    public void SetAsWarning(bool on)
    {
        titleText.Text = on ? warningTitle : infoTitle;
        bgImage.Color = on ? redColor : blueColor;
    }
}
