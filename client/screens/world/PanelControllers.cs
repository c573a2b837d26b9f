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
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>The controllers of the world's screens; each makes its view when it is first shown.</summary>
[Template("ui/PanelControllers")]
public class PanelControllers : Component, ILayout<PanelControllers>
{
    public static Element Layout(PanelControllers _) => Ui.Layer(
        Panel<FindRunScreenPVC, FindRunScreenPV>("Main", "Home"),
        Panel<AgeAndTermsModalPopupPVC, AgeAndTermsModalPopupPV>("Main", "AgeAndTerms"),
        Panel<TapThroughPanelPVC, TapThroughPanelPV>("Critical", "TapThrough"),
        Panel<PreRunTutorialPanelPVC, PreRunTutorialPanelPV>("Critical", "PreRunTutorial"),
        Panel<GPSErrorPVC, ErrorPV>("Critical", "GPSError"),
        Panel<ReconnectAfterLoginPVC, ErrorPV>("Critical", "ReconnectAfterLogin"),
        Panel<WaitForReconnectPVC, ErrorPV>("Critical", "WaitForReconnect"),
        Panel<ReviewPromptPVC, ReviewPromptPV>("Critical", "ReviewPrompt"),
        Panel<LeaveFeedbackPVC, LeaveFeedbackPV>("Critical", "LeaveFeedback"),
        Panel<CrossPromoPromptPVC, CrossPromoPromptPV>("Critical", "CrossPromoPrompt"),
        Panel<TutorialPVC, TutorialPV>("Tutorial", "Tutorial"),
        Panel<LobbyPVC, LobbyPV>("Main", "Lobby"),
        Panel<PartyInviteInfoPVC, PartyInviteInfoPV>("Main", "PartyInvite"),
        Panel<JoinTeamPVC, JoinTeamPV>("Main", "JoinTeam"),
        Panel<PanelViewControllerBehaviour, PanelViewBase>("Main", "ConfirmExitLobby"),
        Panel<PanelViewControllerBehaviour, PanelViewBase>("Main", "TeamConnectionError"),
        Panel<PanelViewControllerBehaviour, PanelViewBase>("Main", "TurnOffWifi"),
        Panel<UserRegistrationPVC, UserRegistrationPV>("Main", "UserRegistration"),
        Panel<BugReportPVC, BugReportPV>("Main", "BugReport"),
        Panel<IndoorModePVC, IndoorModePV>("Main", "IndoorMode"),
        Panel<LoadingPVC, LoadingPV>("Loading", "Loading"),
        Panel<ReconnectingErrorPVC, ErrorPV>("Critical", "ReconnectingError"),
        Panel<ConnectionFailedErrorPVC, ErrorPV>("Critical", "ConnectionFailedError"),
        Panel<CriticalErrorPVC, ErrorPV>("Critical", "CriticalError"),
        Panel<ActiveRunBattlePVC, ActiveRunBattlePV>("Main", "Battle"),
        Panel<RunBattleMissionInfoPVC, RunBattleMissionInfoPV>("Main", "MissionInfo"),
        Panel<RunStartPVC, RunStartPV>("Main", "RunStart"),
        Panel<RunPausedPVC, RunPausedPV>("Main", "RunPaused"),
        Panel<RunFinishedPVC, RunFinishedPV>("Main", "RunFinished"),
        Panel<RunSummaryPVC, RunSummaryPV>("Main", "RunSummary"),
        Panel<SkipTutorialModalPVC, SkipTutorialModalPV>("Main", "SkipTutorial"),
        Panel<PermissionsRequestLocationPVC, PermissionsRequestLocationPV>("Critical", "PermissionsRequestLocation"),
        Panel<UnnaturalSpeedPVC, PanelView>("Critical", "UnnaturalSpeed"),
        Panel<UnnaturalSpeedSlowPVC, UnnaturalSpeedSlowPV>("Critical", "UnnaturalSpeedSlow"),
        Panel<GenericThreeButtonModalPopupPVC, GenericThreeButtonModalPopupPV>("Main", "ThreeButtonPopup"),
        Panel<ChooseCalibrationMethodModalPVC, ChooseCalibrationMethodModalPV>("Main", "ChooseCalibrationMethod"),
        Panel<ManualPaceConfigurationPVC, ManualPaceConfigurationPV>("Main", "ManualPaceConfiguration"),
        Panel<StepsModeDisclosurePVC, StepsModeDisclosurePV>("Main", "StepsModeDisclosure"),
        Panel<SettingsPVC, SettingsPV>("Main", "Settings"),
        Panel<AudioSettingsPVC, AudioSettingsPV>("Main", "AudioSettings"),
        Panel<ChangeNamePVC, ChangeNamePV>("Main", "ChangeName"),
        Panel<ProfilePVC, ProfilePV>("Main", "Profile"),
        Panel<ClaimLevelRewardsPVC, ClaimLevelRewardsPV>("Main", "ClaimLevelRewards"),
        Panel<LevelRewardPVC, LevelRewardPV>("Main", "LevelReward"),
        Panel<CurrencyRewardPVC, CurrencyRewardPV>("Main", "CurrencyReward"),
        Panel<GearUnlockRewardPVC, GearUnlockRewardPV>("Main", "GearUnlockReward"),
        Panel<GearFragmentRewardPVC, GearFragmentRewardPV>("Main", "GearFragmentReward"),
        Panel<GearExpRewardPVC, GearExpRewardPV>("Main", "GearExpReward"),
        Panel<ItemRewardPVC, ItemRewardPV>("Main", "ItemReward"),
        Panel<MissionAreaUnlockRewardPVC, MissionAreaUnlockRewardPV>("Main", "MissionAreaUnlockReward"),
        Panel<PlayerExpRewardPVC, PlayerExpRewardPV>("Main", "PlayerExpReward"),
        Panel<InventoryPVC, InventoryPV>("Main", "Inventory"),
        Panel<GearDetailsPVC, GearDetailsPV>("Main", "GearDetails"),
        Panel<GearUpgradedPVC, GearUpgradedPV>("Main", "GearUpgraded"),
        Panel<CraftingRecipeDetailsPVC, CraftingRecipeDetailsPV>("Main", "CraftingRecipeDetails"),
        Panel<GearCraftingOperationPVC, GearCraftingOperationPV>("Main", "GearCraftingOperation"),
        Panel<PulseInfoModalPVC, PulseInfoModalPV>("Main", "PulseInfo"),
        Panel<GenericErrorToastPVC, GenericErrorToastPV>("Toast", "ErrorToast"),
        Panel<GenericToastPVC, GenericToastPV>("Toast", "GenericToast"),
        Panel<DailyTaskUpdatedToastPVC, DailyTaskUpdatedToastPV>("Toast", "DailyTaskToast"),
        Panel<EventUpdatedToastPVC, EventUpdatedToastPV>("Toast", "EventToast"),
        Panel<NotificationToastPVC, NotificationToastPV>("Toast", "NotificationToast"),
        Panel<ToastPVC, ToastPV>("Toast", "StepsPermissionToast"),
        Panel<ToastPVC, ToastPV>("Toast", "CodeCopiedToast"),
        Panel<ToastPVC, ToastPV>("Toast", "MissionAreasUpdatingToast"),
        Panel<ToastPVC, ToastPV>("Toast", "MissionAreaChangedToast"),
        Panel<ToastPVC, ToastPV>("Toast", "MissionAreaNotAvailableToast"),
        Panel<ToastPVC, ToastPV>("Toast", "PartyNetworkFullToast"),
        Panel<ToastPVC, ToastPV>("Toast", "PartyConnectFailedToast"),
        Panel<ToastPVC, ToastPV>("Toast", "RecipeUnavailableToast"),
        Panel<ToastPVC, ToastPV>("Toast", "InsufficientResourcesToast"),
        Panel<ToastPVC, ToastPV>("Toast", "UnknownCraftingErrorToast")
    );

    internal static Element Panel<Tcontroller, Tview>(string stack, string panelType, RegisterEvent registerOn = RegisterEvent.UIManager)
        where Tcontroller : PanelViewControllerBehaviourBase<Tview>, new() where Tview : PanelViewBase =>
        Ui.Layer().Name(panelType)
            .With<Element, Tcontroller>(controller =>
            {
                controller.controllerCreationTime = registerOn;
                controller.referenceMode = AssetReferenceMode.Address;
                controller.panelTypeReference = new($"panels/{panelType}");
            })
            .With<Element, PanelViewControllerRegisterer>(registerer =>
            {
                registerer.RegsiterOnEvent = registerOn;
                registerer.referenceMode = AssetReferenceMode.Address;
                registerer.providerReference = new($"panels/{stack}Provider");
            });
}
