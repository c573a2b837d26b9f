/*
 * Fills the list with mission cards and turns a tap into the choice of a card. A card calls
 * OnMissionAreaSelected, which runs Choose under a guard. Choose sends a pace calibration card
 * through the prompts of AskForCalibration, which can keep it, replace it with the pace test or
 * end the choice. For the card that remains, the lobby state is stored first and
 * missionAreaSelected raised after it, so subscribers find the matching state.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Run;
using Trailvex.Client.UI;
using static Trailvex.Client.Screens.ManualPaceConfigurationPVC;
using static Trailvex.Client.UI.ChooseCalibrationMethodModalPVC;

namespace Trailvex.Client.Missions;

/// <summary>The list of mission cards, and the steps from a tap on a card to the choice of its area.</summary>
public class MissionAreasListHandler : ListHandler, ILayout<MissionAreasListHandler>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(MissionAreasListHandler));

    /// <summary>Raised with the chosen card, after the kind of lobby that it needs is in the data store.</summary>
    public Action<MissionAreaListItem>? missionAreaSelected;

    /// <summary>
    /// One guard serves the whole list, so a pending choice on one card also holds back taps on the
    /// others.
    /// </summary>
    private readonly SinglePush choice = new();

    public static Element Layout(MissionAreasListHandler v) => v.FillWith<MissionAreaListItem>(Ui.Column().Gap(20));

    /// <summary>
    /// A null area, a regular area and a tutorial type without a case here, such as
    /// TapThroughTutorial, give None.
    /// </summary>
    public static ESpecializedLobbyState GetSpecializedMissionLobbyState(MissionArea? missionArea) => (missionArea as FTUEMissionArea)?.FTUEType switch
    {
        FTUEMissionType.NormalFTUE => ESpecializedLobbyState.NormalFTUE,
        FTUEMissionType.PaceCalibration => ESpecializedLobbyState.FTUEPaceCalibration,
        FTUEMissionType.PaceTesting => ESpecializedLobbyState.FTUEPaceTesting,
        FTUEMissionType.IndoorModeTesting => ESpecializedLobbyState.IndoorModeTesting,
        _ => ESpecializedLobbyState.None,
    };

    /// <param name="item">Null takes a new card from the pool.</param>
    public void CreateOrUpdateFromPool(MissionAreaScheduleEntry entry, bool isSelected, MissionAreaListItem? item = null)
    {
        // The call without arguments is the base class's; its result can be cast because Layout
        // fills the list with MissionAreaListItem.
        item ??= (MissionAreaListItem)CreateOrUpdateFromPool();
        item.Context = entry;
        // Also called with false, because a card from the pool may still carry the selection of
        // its last use.
        item.SetSelected(isSelected);
    }

    /// <summary>Starts the choice of a card. A tap while the pace prompts of an earlier one are open is ignored.</summary>
    public void OnMissionAreaSelected(MissionAreaListItem item) => choice.Start(() => Choose(item).AsTask());

    public List<MissionAreaListItem> GetCalibrationMissions() => CardsOfType(FTUEMissionType.PaceCalibration);
    public List<MissionAreaListItem> GetTestPaceMissions() => CardsOfType(FTUEMissionType.PaceTesting);
    public List<MissionAreaListItem> GetTestIndoorMissions() => CardsOfType(FTUEMissionType.IndoorModeTesting);

    private static string Describe(MissionArea area) => $"mission area \"{area.Name}\" (ID=\"{area.Id}\")";

    private async FrameTask Choose(MissionAreaListItem item)
    {
        var area = item.Context!.MissionArea!;
        var isCalibration = area is FTUEMissionArea { FTUEType: FTUEMissionType.PaceCalibration };
        log.Info($"{(isCalibration ? "FTUE pace calibration" : area is FTUEMissionArea ? "FTUE" : "Regular")} {Describe(area)} was selected.");
        // Other cards pass straight through. Null ends the choice with neither the data store nor
        // the event touched.
        if ((isCalibration ? await AskForCalibration(item) : item) is not { } chosen)
            return;
        // Taken from the chosen card, not from the tapped one: after a switch to the pace test,
        // the state is FTUEPaceTesting and not FTUEPaceCalibration.
        DataStore.Set(DataPaths.specializedLobbyPath, GetSpecializedMissionLobbyState(chosen.Context!.MissionArea));
        missionAreaSelected?.Invoke(chosen);
    }

    /// <summary>The card to run after the pace prompts; null when the player wants no run.</summary>
    private async FrameTask<MissionAreaListItem?> AskForCalibration(MissionAreaListItem calibrationCard)
    {
        var prompts = PaceConfigurationPopupController.Instance;
        try
        {
            // Choosing the mission keeps the tapped card and asks for no pace.
            if (await prompts.PromptUserForPaceConfigurationMethodAsync() == ECalibrationMethodResult.CalibrationMission)
            {
                log.Info("Player chose to set their pace using the selected pace calibration mission.");
                return calibrationCard;
            }

            log.Info("Player chose to set their pace manually.");
            var (result, pace) = await prompts.PromptUserForManualPaceAsync();
            log.Info($"Player input a pace of {pace} via the manual input prompt.");
            // Saved before the result is looked at, so the entered pace is stored whether the
            // player accepts it or goes on to test it.
            await PaceConfigurationController.Instance.SetBaselineAsync(pace);
            // Any other result falls through to the pace test below.
            if (result == EManualPaceConfigurationResult.Accept)
            {
                log.Info("Player has finished configuring their baseline pace. Skipping calibration mission.");
                return null;
            }
        }
        catch (OperationCanceledException)
        {
            log.Info("The user cancelled the pace calibration input prompts. The player's pace will not be updated, and no baseline mission will be started.");
            return null;
        }

        // The list may have been refilled while the prompts and the saving were awaited. Without
        // calibration cards the tutorials are gone, and the search below would throw although the
        // player has merely moved on.
        if (GetCalibrationMissions().Count == 0)
        {
            log.Info("Player left the tutorials while their pace was being saved. Skipping the pace test.");
            return null;
        }

        // The first match is used if there are several.
        var testCard = GetTestPaceMissions().FirstOrDefault()
            ?? throw new UnhandledGameStateException("No FTUEMissionArea for pace-testing was found in this list handler.");
        log.Info($"Player wants to test their pace. Switching to {Describe(testCard.Context!.MissionArea!)} for calibration testing.");
        return testCard;
    }

    /// <summary>
    /// Builds a new list from the current entries on each call. Cards without a context or with a
    /// regular area have a null type and never match.
    /// </summary>
    private List<MissionAreaListItem> CardsOfType(FTUEMissionType type) =>
        [.. AllEntries.Cast<MissionAreaListItem>().Where(card => (card.Context?.MissionArea as FTUEMissionArea)?.FTUEType == type)];

    /// <summary>The kind of locally simulated lobby that the next run needs.</summary>
    public enum ESpecializedLobbyState
    {
        None = 0,
        NormalFTUE = 1,
        FTUEPaceCalibration = 2,
        FTUEPaceTesting = 3,
        IndoorModeTesting = 4,
    }
}
