/*
 * Each constant is a panel's path, and its attribute ties that path to a pair of types and to the
 * stack it belongs to: Main for the first three, Toast for the rest. The values are const, so they
 * are compiled into the code that uses them, and changing one means rebuilding that code too.
 */
namespace Trailvex.Client.UI;

/// <summary>The panels of the popups and toasts that all features share.</summary>
[Panels]
public static class WidgetPanels
{
    [Panel<GenericThreeButtonModalPopupPVC, GenericThreeButtonModalPopupPV>(StackName.Main)]
    public const string ThreeButtonPopup = "panels/ThreeButtonPopup";

    [Panel<ChooseCalibrationMethodModalPVC, ChooseCalibrationMethodModalPV>(StackName.Main)]
    public const string ChooseCalibrationMethod = "panels/ChooseCalibrationMethod";

    [Panel<StepsModeDisclosurePVC, StepsModeDisclosurePV>(StackName.Main)]
    public const string StepsModeDisclosure = "panels/StepsModeDisclosure";

    [Panel<GenericErrorToastPVC, GenericErrorToastPV>(StackName.Toast)]
    public const string ErrorToast = "panels/ErrorToast";

    [Panel<GenericToastPVC, GenericToastPV>(StackName.Toast)]
    public const string GenericToast = "panels/GenericToast";

    [Panel<DailyTaskUpdatedToastPVC, DailyTaskUpdatedToastPV>(StackName.Toast)]
    public const string DailyTaskToast = "panels/DailyTaskToast";

    [Panel<EventUpdatedToastPVC, EventUpdatedToastPV>(StackName.Toast)]
    public const string EventToast = "panels/EventToast";

    [Panel<NotificationToastPVC, NotificationToastPV>(StackName.Toast)]
    public const string NotificationToast = "panels/NotificationToast";

    /// <summary>
    /// This panel and the next share the same pair of types, so only the path tells them apart.
    /// </summary>
    [Panel<ToastPVC, ToastPV>(StackName.Toast)]
    public const string StepsPermissionToast = "panels/StepsPermissionToast";

    [Panel<ToastPVC, ToastPV>(StackName.Toast)]
    public const string MissionAreasUpdatingToast = "panels/MissionAreasUpdatingToast";
}
