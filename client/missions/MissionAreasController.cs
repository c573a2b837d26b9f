using System.Globalization;
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;

namespace Trailvex.Client.Missions;

/// <summary>Caches the schedule of open mission areas, and chooses the area of the next run.</summary>
public partial class MissionAreasController : GameController<MissionAreasController>, IBootstrapController, IInitializableController, IUpdatableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(MissionAreasController));
    private static readonly TimeSpan refreshRetryDelay = TimeSpan.FromSeconds(10);

    /// <summary>Raised before the schedule is fetched anew, with the old one and whether the current mission area has expired.</summary>
    [NotAuthored] public Action<List<MissionAreaScheduleEntry>, bool>? MissionAreasExpired;

    /// <summary>Raised after the schedule has been fetched, with the new one.</summary>
    [NotAuthored] public Action<List<MissionAreaScheduleEntry>, bool>? MissionAreasUpdated;

    private MissionAreaSchedule? currentMissionAreasSchedule;
    private PartyController partyController = null!;
    private PlayerCustomDataController playerCustomDataController = null!;
    private bool isMissionAreaUpdating;

    /// <summary>After a failed refresh, or with a clock ahead of the backend's, the schedule is still due and would be asked for in every frame.</summary>
    private DateTimeOffset earliestRefreshUtc;

    /// <summary>Null until the first fetch has succeeded.</summary>
    public List<MissionAreaScheduleEntry>? ActiveMissionAreas => currentMissionAreasSchedule?.CurrentMissionAreas;

    /// <summary>The party's choice, else the player's if it is still open, else the first one that is.</summary>
    public MissionArea? CurrentMissionArea
    {
        get
        {
            if (partyController.IsInParty)
                return partyController.MissionArea;

            var selected = playerCustomDataController.SelectedMissionArea;
            return selected is FTUEMissionArea ? selected : OpenMissionAreas.FirstOrDefault(area => area.Id == selected?.Id) ?? GetSuggestedMissionArea();
        }
    }

    /// <summary>The scheduled areas that the player's level allows.</summary>
    internal IEnumerable<MissionArea> OpenMissionAreas => (ActiveMissionAreas ?? [])
        .Select(entry => entry.MissionArea)
        .OfType<MissionArea>()
        .Where(area => area.RequiredPlayerLevel <= PlayerController.Instance.LocalPlayerLevel);

    public List<BootstrappingOperation> CreateOperations() =>
        [
            new(
                BootstrappingOperationPhase.Regular,
                async FrameTask () => await ListCurrentMissionAreas(),
                nameof(ListCurrentMissionAreas),
                1,
                allowFailure: false),
        ];

    public void Initialize()
    {
        partyController = PartyController.Instance;
        playerCustomDataController = PlayerCustomDataController.Instance;
    }

    public void Update()
    {
        if (!isMissionAreaUpdating && currentMissionAreasSchedule is { } schedule
            && Time.UtcNow > schedule.NextRefreshTimeUtc && Time.UtcNow >= earliestRefreshUtc)
            UpdateMissionAreasFromExpiration();
    }

    /// <summary>The first open mission that the player may run.</summary>
    public MissionArea? GetSuggestedMissionArea() => OpenMissionAreas.FirstOrDefault();

    /// <summary>Fetches the schedule. Null when the request fails; the old schedule stays.</summary>
    public async FrameTask<MissionAreaSchedule?> ListCurrentMissionAreas()
    {
        try
        {
            var schedule = currentMissionAreasSchedule = await MissionAreasService.Instance.ListCurrentMissionAreas();
            log.Info(string.Create(
                CultureInfo.InvariantCulture,
                $"Received {schedule.CurrentMissionAreas?.Count ?? 0} Mission areas - next refresh time is: "
                + $"{schedule.NextRefreshTimeUtc.ToLocalTime():hh:mm tt}"));
            return schedule;
        }
        catch (RequestErrorException e)
        {
            log.Fatal("Failed to fetch mission areas due to unknown error.", new UnhandledRequestErrorException(e));
            return null;
        }
    }

    /// <summary>Starts a refresh of the schedule and returns at once.</summary>
    public void UpdateMissionAreasFromExpiration() => UpdateAreas().Forget();

    private async FrameTask UpdateAreas()
    {
        isMissionAreaUpdating = true;
        try
        {
            var current = CurrentMissionArea?.Id;
            var didOurMissionExpire = (ActiveMissionAreas ?? []).Find(entry => entry.MissionAreaId == current) is { } ours
                && Time.UtcNow > ours.NextRefreshTimeUtc;
            MissionAreasExpired?.Invoke(ActiveMissionAreas ?? [], didOurMissionExpire);
            await ListCurrentMissionAreas();
            MissionAreasUpdated?.Invoke(ActiveMissionAreas ?? [], didOurMissionExpire);
        }
        finally
        {
            isMissionAreaUpdating = false;
            if (Time.UtcNow > currentMissionAreasSchedule?.NextRefreshTimeUtc)
                earliestRefreshUtc = Time.UtcNow + refreshRetryDelay;
        }
    }
}
