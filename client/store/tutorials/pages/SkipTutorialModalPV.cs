/*
 * Records which button closed the skip confirmation, so that the controller can read the answer
 * once its wait ends. Both handlers store the result first and call OnFinished last.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

public partial class SkipTutorialModalPV : AbstractGenericModalPopupPV<SkipTutorialModalPVC, SkipTutorialModalPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(SkipTutorialModalPV));

    /// <summary>
    /// Stays at None until the first answer. Showing the popup doesn't reset it here, so a view
    /// that is shown again keeps its previous answer until a button is pressed.
    /// </summary>
    public SkipTutorialModalPVC.ESkipTutorialModalResults LastResult { get; private set; }

    public void Setup() => log.Info("SkipTutorialModalPV.Setup: setting up modal");
    public override void OnShowPopup() => log.Info("SkipTutorialModalPV.OnShowPopup: showing skip modal");
    public override void OnHidePopup() => log.Info("SkipTutorialModalPV.OnHidePopup: hiding skip modal");

    public void OnSkipButton()
    {
        log.Info("SkipTutorialModalPV.OnSkipButton: user clicked skip");
        LastResult = SkipTutorialModalPVC.ESkipTutorialModalResults.SkipTutorial;
        OnFinished();
    }

    public void OnCancelButton()
    {
        log.Info("SkipTutorialModalPV.OnCancelButton: user clicked cancel");
        LastResult = SkipTutorialModalPVC.ESkipTutorialModalResults.Cancelled;
        OnFinished();
    }
}
