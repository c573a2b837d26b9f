/*
 * Edits the baseline pace and records which button closed the modal. The shared value is a store
 * path in seconds per mile: loading and mode changes write it here, the sliders are synced to it,
 * and a listener turns each change into CurrentPaceValue and new labels. RefreshUI shows the gauge
 * and slider that fit the mode. Layout must set the paths and controls before Prepare runs, and
 * OnDestroy removes the listener that Prepare added.
 */
using RaduruvUvava.NativeStepTracking;
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.Services;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;
using static Trailvex.Client.Screens.ManualPaceConfigurationPVC;

namespace Trailvex.Client.Screens;

/// <summary>
/// A gauge and a slider for the baseline pace. The value is edited in seconds per mile, and shown as minutes per mile or, in steps mode, as steps per
/// minute.
/// </summary>
public partial class ManualPaceConfigurationPV : AbstractGenericModalPopupPV<ManualPaceConfigurationPVC, ManualPaceConfigurationPV>
{
    /// <summary>
    /// In km/h. A stored baseline this slow or slower counts as missing.
    /// </summary>
    private const float LowestPace = 0.01f;

    private static readonly ILog log = LogManager.GetLogger(nameof(ManualPaceConfigurationPV));

    internal string dataStoreIsFtuePaceConfigurationPath = "";
    internal string dataStoreIsLobbyPaceConfigurationPath = "";
    /// <summary>
    /// The path of the value being edited. It is separate from the stored baseline below, so
    /// dragging the slider does not change the baseline itself.
    /// </summary>
    internal string dataStoreInputSecondsPerMilePath = "";
    internal string dataStorePaceBaselinePacePath = DataPaths.PlayerBaselinePace;

    /// <summary>In km/h.</summary>
    internal FloatVariable defaultBaselinePaceValue = null!;

    internal SegmentedTopHalfCircleGauge stepsModeGauge = null!;
    internal SegmentedTopHalfCircleGauge ftueGauge = null!;
    internal SegmentedTopHalfCircleGauge normalGauge = null!;
    internal NumericValueInputSlider stepsModeSlider = null!;
    internal NumericValueInputSlider ftueSlider = null!;
    internal NumericValueInputSlider normalSlider = null!;
    internal ToggleSwitch stepsModeToggle = null!;
    internal PanelTypeAssetReference stepsModeDisclosurePanelRef = null!;
    internal ToastPanelTypeAssetReference stepsModePermissionErrorToastRef = null!;
    internal Label gaugeLabel = null!;
    internal Label gaugeSuffix = null!;
    internal Label ownUnitLabel = null!;
    internal string suffixText = "Min/Mile";
    internal string stepsModeSuffixText = "Steps/Min ";

    /// <summary>The pace that the slider shows.</summary>
    public PaceValue CurrentPaceValue { get; private set; }

    /// <summary>The last button pressed. It is not reset when the modal is shown again.</summary>
    public EManualPaceConfigurationResult LastResult { get; private set; }

    public PaceValue DefaultBaselineAsPaceValue => PaceValue.FromKilometersPerHour(defaultBaselinePaceValue.RuntimeValue);

    /// <summary>Whether the modal shows its first-time variant.</summary>
    public bool IsFtueModal
    {
        get;
        set
        {
            field = value;
            // The popup's texts are bound to the store and not to this property, so each set has
            // to write the value there as well.
            UpdateFtueModalDataStorePath();
        }
    }

    public bool IsLobbyModal
    {
        get;
        set
        {
            field = value;
            UpdateLobbyModalDataStorePath();
        }
    }

    /// <summary>
    /// Kept in the player's custom data and not in this modal, so it changes as soon as the switch
    /// is accepted, without waiting for an accept button.
    /// </summary>
    private static bool IsStepsMode
    {
        get => PlayerCustomDataController.Instance.EnableIndoorMode;
        set => PlayerCustomDataController.Instance.EnableIndoorMode = value;
    }

    private float SecondsPerMile => DataStore.Get<float>(dataStoreInputSecondsPerMilePath);

    /// <summary>Loads the current pace into the controls before the modal appears.</summary>
    internal void Prepare()
    {
        // The input path comes first, because RefreshUI ends by building the labels from
        // SecondsPerMile.
        PrepareDataStoreInputPath();
        RefreshUI();
    }

    public override void OnShowPopup()
    {
        log.Info("ManualPaceConfigurationPV.OnShowPopup: showing manual pace configuration modal.");
        UpdateFtueModalDataStorePath();
        // The controller calls Prepare too, in ViewWillAppear. Repeating it reloads the stored
        // baseline and adds no second listener.
        Prepare();
        ShowStepsModeNextFrame().Forget();
    }

    public override void OnHidePopup() => log.Info("ManualPaceConfigurationPV.OnHidePopup: hiding manual pace configuration modal.");

    public void UpdateFtueModalDataStorePath() => DataStore.Set(dataStoreIsFtuePaceConfigurationPath, IsFtueModal);
    public void UpdateLobbyModalDataStorePath() => DataStore.Set(dataStoreIsLobbyPaceConfigurationPath, IsLobbyModal);

    /// <summary>Starts from the stored baseline. A player without one gets the default.</summary>
    public void PrepareDataStoreInputPath()
    {
        var pace = DataStore.Get<PaceValue>(dataStorePaceBaselinePacePath);
        // A stored 0 km/h is below the limit, so the default takes its place. It is saved as the
        // baseline at once, before a button is pressed.
        if (pace.KilometersPerHour <= LowestPace)
            DataStore.Set(dataStorePaceBaselinePacePath, pace = DefaultBaselineAsPaceValue);
        // The listener must be in place before the value is set below. Otherwise CurrentPaceValue
        // would miss the loaded pace and stay unset until the player moved the slider.
        if (!DataStore.HasListener<float>(dataStoreInputSecondsPerMilePath, OnUserBaselinePaceInputChanged))
            DataStore.AddListener<float>(dataStoreInputSecondsPerMilePath, OnUserBaselinePaceInputChanged);
        // Converts minutes to seconds: a pace of 9.5 minutes per mile is stored as 570.
        DataStore.Set(dataStoreInputSecondsPerMilePath, pace.TotalMinutesPerMile * 60);
    }

    public void RefreshUI()
    {
        // The mode is remembered but the permission can be withdrawn in the system settings, so it
        // is checked on each refresh. The switch is set without notifying, which keeps its handler
        // from running.
        if (IsStepsMode && !StepCounterController.HasActivityPermission())
        {
            IsStepsMode = false;
            stepsModeToggle.SetIsOnWithoutNotify(false);
        }

        var steps = IsStepsMode;
        // Exactly one of the three conditions holds. Steps mode goes before the first-time
        // variant, so with both set the steps pair is shown.
        Show(stepsModeGauge, stepsModeSlider, steps);
        Show(ftueGauge, ftueSlider, !steps && IsFtueModal);
        Show(normalGauge, normalSlider, !steps && !IsFtueModal);
        UpdateGaugeLabel();
    }

    public void UpdateGaugeLabel()
    {
        // The cast drops the fraction: 599.9 is shown as 599 seconds.
        var seconds = (int)SecondsPerMile;
        var steps = IsStepsMode;
        gaugeLabel.Text = steps
            ? $"{ActiveRunController.Instance.GetStepsPerMinute(PaceValue.FromMinutesAndSecondsPerMile(0, seconds))}"
            : SecondsPerDistanceUnitRichTextLabelVB.FormatMinutesAndSecondsPerDistanceUnit(seconds);
        gaugeSuffix.Text = steps ? stepsModeSuffixText : suffixText;
        // Steps mode has no converted pace. The empty text hides the label, as does an empty
        // result of Convert. The conversion uses the uncut seconds, unlike the large number.
        var converted = steps ? "" : OwnPaceUnit.Convert(PaceValue.FromMinutesPerMile(SecondsPerMile / 60));
        ownUnitLabel.Text = $"= {converted}";
        ownUnitLabel.SceneObject.SetActive(converted.Length > 0);
    }

    public void OnUserBaselinePaceInputChanged(float totalSecondsPerMile)
    {
        // The one place that sets CurrentPaceValue, so the pace returned to the caller is the last
        // one this listener received. 600 seconds become 10 minutes per mile.
        CurrentPaceValue = PaceValue.FromMinutesPerMile(totalSecondsPerMile / 60);
        UpdateGaugeLabel();
    }

    public void OnToggleStepsMode(bool on) => OnToggleStepsModeAsync(on).Forget();

    public async FrameTask OnStepsInfoButton() => await PVCHelper.Instance.PushMainModal<StepsModeDisclosurePVC, StepsModeDisclosurePV, bool>(
        stepsModeDisclosurePanelRef, disclosure => disclosure.inWarningContext = false);

    public void OnAcceptPressed() => Finish(EManualPaceConfigurationResult.Accept);
    public void OnAcceptAndTestPressed() => Finish(EManualPaceConfigurationResult.AcceptAndTest);

    public void OnCancelPressed()
    {
        LastResult = EManualPaceConfigurationResult.Cancelled;
        OnCancelled();
    }

    /// <summary>
    /// The store would otherwise keep calling a view whose labels are gone.
    /// </summary>
    protected override void OnDestroy() => DataStore.RemoveListener<float>(dataStoreInputSecondsPerMilePath, OnUserBaselinePaceInputChanged);

    private static void Show(SegmentedTopHalfCircleGauge gauge, NumericValueInputSlider slider, bool shown)
    {
        gauge.SceneObject.SetActive(shown);
        slider.SceneObject.SetActive(shown);
    }

    private void Finish(EManualPaceConfigurationResult result)
    {
        // Set before the wait is ended, because the controller reads LastResult when it resumes.
        LastResult = result;
        OnFinished();
    }

    /// <summary>Sets the steps mode switch one frame later: its Awake runs in this frame and would overwrite the value.</summary>
    private async FrameTask ShowStepsModeNextFrame()
    {
        // The token ends the wait if the view is destroyed first, so the switch is not touched
        // after that.
        await FrameTask.NextFrame(DestroyToken);
        stepsModeToggle.SetIsOnWithoutNotify(IsStepsMode);
    }

    private async FrameTask OnToggleStepsModeAsync(bool on)
    {
        // Turning the mode off needs no permission, so it takes effect without a request.
        if (!on)
        {
            IsStepsMode = false;
            RefreshUI();
            return;
        }

        // The answer is not taken from this call; HasActivityPermission is asked afterwards. Until
        // then IsStepsMode stays unchanged.
        await StepCounterController.RequestActivityPermission();
        NativeStepTrackingController.TryInitialize();
        ClientAnalyticsController.Instance.AcceptStepTrackingPermissions();
        if (!StepCounterController.HasActivityPermission())
        {
            // Setting the switch with notification would run this handler again with false. The
            // mode was not set yet, so the switch is all that has to go back.
            stepsModeToggle.SetIsOnWithoutNotify(false);
            ToastController.Instance.TryPushToast(stepsModePermissionErrorToastRef);
            return;
        }

        IsStepsMode = true;
        // A pace faster than the steps slider can show is slowed to its limit. If the limit were
        // 480 seconds, 450 would become 480, while 500 would stay.
        if (SecondsPerMile < stepsModeSlider.MinimumValue)
            DataStore.Set(dataStoreInputSecondsPerMilePath, stepsModeSlider.MinimumValue);
        // Runs after the mode and the value are set, since it reads both to choose the gauge and
        // write the labels.
        RefreshUI();
    }
}
