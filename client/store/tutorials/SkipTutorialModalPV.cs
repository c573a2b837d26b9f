/*
 * Holds the player's answer to the skip question. Each button handler stores its result in
 * `LastResult` and then calls `OnFinished`, while the show and hide hooks only write to the log.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

public partial class SkipTutorialModalPV : AbstractGenericModalPopupPV<SkipTutorialModalPVC, SkipTutorialModalPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(SkipTutorialModalPV));

    /// <summary>
    /// Holds the enum's default value before the first click and isn't cleared when the popup shows
    /// again, so read it only after a button handler has run.
    /// </summary>
    public SkipTutorialModalPVC.ESkipTutorialModalResults LastResult { get; private set; }

    public void Setup() => log.Info("SkipTutorialModalPV.Setup: setting up modal");
    public override void OnShowPopup() => log.Info("SkipTutorialModalPV.OnShowPopup: showing skip modal");
    public override void OnHidePopup() => log.Info("SkipTutorialModalPV.OnHidePopup: hiding skip modal");

    public void OnSkipButton()
    {
        log.Info("SkipTutorialModalPV.OnSkipButton: user clicked skip");
        // Stored before `OnFinished`, so that code run by that call reads this answer and not the
        // previous one.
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
