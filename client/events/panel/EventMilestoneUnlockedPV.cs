/*
 * Builds the milestone popup and handles its share and close buttons. Layout creates the parts,
 * and EventMilestoneUnlockedPVC fills in the badge, then starts the confetti and sound and reveals
 * the buttons after a delay. The view looks up that controller itself, but only to name the tier
 * in the shared text. Closing leaves a result here for the controller to return.
 */
using Trailvex.Client.Missions;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;
using static Trailvex.Client.Events.EventMilestoneUnlockedPVC;

namespace Trailvex.Client.Events;

/// <summary>The badge of a score tier, with confetti and a way to share it.</summary>
[Template("ui/EventMilestoneUnlocked")]
public class EventMilestoneUnlockedPV : AbstractGenericModalPopupPV<EventMilestoneUnlockedPVC, EventMilestoneUnlockedPV>, ILayout<EventMilestoneUnlockedPV>
{
    private const float ButtonHeight = 104;

    private static readonly ILog log = LogManager.GetLogger(nameof(EventMilestoneUnlockedPV));

    internal Animator confettiAnimator = null!;
    internal Image iconImage = null!;
    internal Label badgeNumber = null!;
    internal Label eventMilestoneLabel = null!;
    internal Label unlockedLabel = null!;
    internal SoundEvent onMilestoneUnlockedSfxEvent = null!;
    internal Button shareButton = null!;
    internal Button closeButton = null!;
    /// <summary>
    /// Layout builds the confetti with this name and the controller fires the trigger through the
    /// same field, so changing it after Layout would break the match.
    /// </summary>
    internal string EmitTrigger = "Emit";
    internal PanelTypeAssetReference eventMilestoneUnlockedPanel = null!;

    /// <summary>
    /// Null until the lookup begun in Start has finished.
    /// </summary>
    private EventMilestoneUnlockedPVC? controller;

    /// <summary>
    /// None, the enum's zero value, until the player closes the popup.
    /// </summary>
    public EEventMilestoneUnlockedResult LastResult { get; private set; }

    public static Element Layout(EventMilestoneUnlockedPV v)
    {
        v.eventMilestoneUnlockedPanel = new(LiveEventPanels.EventMilestoneUnlocked);
        v.onMilestoneUnlockedSfxEvent = Parts.Sound("Milestone");
        var badge = Ui.Layer(Ui.Text("", Look.Display.At(Align.Center)).As(out v.badgeNumber).Fill()).To<Image>().As(out v.iconImage);
        var popup = Parts.PopupFrame(Ui.Column(
            Ui.Layer(badge.Size(170, 170).Place(Align.Center)).Back(Look.NightBar).Size(0, 230),
            Ui.Column(
                Ui.Text("EVENT MILESTONE", Look.Cap.At(Align.Center)).As(out v.eventMilestoneLabel),
                Ui.Text("Unlocked!", Look.Hero.At(Align.Center)).As(out v.unlockedLabel),
                Ui.Text("Its reward is waiting for you.", Look.Body.At(Align.Center)),
                Ui.Space(8),
                Ui.Row(
                    Parts.IconButton("share", v.DoShare).Size(ButtonHeight, ButtonHeight).Name("Share").As(out v.shareButton),
                    Parts.MainButton("Go on", v.DoComplete).Flex().OnBackKey().As(out v.closeButton)
                ).Gap(12).Size(0, ButtonHeight)
            ).Padding(24, 28).Gap(8)
        ).Back(Look.Popup).Clip(), out _);
        return Ui.Layer(popup, Parts.Confetti(v.EmitTrigger, out v.confettiAnimator)).Fill();
    }

    /// <summary>
    /// The tier is zero-based, so tier 2 is shared as level 3, the same number as on the badge.
    /// While the controller is still null, the expression gives null and the text has no number,
    /// instead of an exception.
    /// </summary>
    public void DoShare() => DeviceSharing.ShareScreenshot(
        "I unlocked a new event in Trailvex",
        $"I unlocked event level {controller?.tier + 1}! {DeviceSharing.Tags}",
        null,
        RewardsController.Instance.ShareURL);

    public void DoComplete()
    {
        // Must be set before OnFinished, because the controller reads LastResult as soon as its
        // wait for the view ends.
        LastResult = EEventMilestoneUnlockedResult.Pop;
        OnFinished();
    }

    public override void OnShowPopup() => log.Info($"{nameof(EventMilestoneUnlockedPV)}.{nameof(OnShowPopup)}: showing event milestone unlocked modal");

    public override void OnHidePopup() => log.Info($"{nameof(EventMilestoneUnlockedPV)}.{nameof(OnHidePopup)}: hiding event milestone unlocked modal");

    /// <summary>
    /// Switches the scene objects themselves, so the buttons are gone, not just greyed out, until
    /// the effects play.
    /// </summary>
    internal void SetButtonsVisible(bool isVisible)
    {
        closeButton.SceneObject.SetActive(isVisible);
        shareButton.SceneObject.SetActive(isVisible);
    }

    /// <summary>
    /// Start doesn't wait for the lookup, so the popup can be on screen before the controller is
    /// known.
    /// </summary>
    protected override void Start() => FindController().Forget();

    private async FrameTask FindController() => controller = await PVCHelper.Instance.GetMainPVC<EventMilestoneUnlockedPVC>(eventMilestoneUnlockedPanel);
}
