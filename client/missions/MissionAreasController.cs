using System.Globalization;
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;

namespace Trailvex.Client.Missions;

/// <summary>Caches the schedule of open mission areas, and chooses the area of the next run.</summary>
public partial class MissionAreasController : GameController<MissionAreasController>, IBootstrapController, IInitializableController, IUpdatableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(MissionAreasController));

    /// <summary>Raised once for each rotation, before the new schedule is fetched, with the old one and whether the current mission area has expired.</summary>
    [NotAuthored] public Action<List<MissionAreaScheduleEntry>, bool>? MissionAreasExpired;

    /// <summary>Raised after the schedule has been fetched, with the new one.</summary>
    [NotAuthored] public Action<List<MissionAreaScheduleEntry>, bool>? MissionAreasUpdated;

    private readonly QuietRenewal renewal = new(pause: TimeSpan.FromSeconds(10));
    private MissionAreaSchedule? currentMissionAreasSchedule;

    /// <summary>The last rotation that <see cref="MissionAreasExpired"/> was raised for.</summary>
    private DateTimeOffset? lastRotationUtc;
    private PartyController partyController = null!;
    private PlayerCustomDataController playerCustomDataController = null!;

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
        if (Time.UtcNow > currentMissionAreasSchedule?.NextRefreshTimeUtc)
            UpdateMissionAreasFromExpiration();
    }

    /// <summary>The first open mission that the player may run.</summary>
    public MissionArea? GetSuggestedMissionArea() => OpenMissionAreas.FirstOrDefault();

    /// <summary>Fetches the schedule. The old one stays when the request fails; null without an old one.</summary>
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
            log.FailedToRenew(e, isKnown: currentMissionAreasSchedule != null);
            return currentMissionAreasSchedule;
        }
    }

    /// <summary>Starts a refresh of the schedule, unless one is running or has just ended, and returns at once.</summary>
    public void UpdateMissionAreasFromExpiration() => renewal.TryStart(UpdateAreas);

    private async FrameTask<bool> UpdateAreas()
    {
        var current = CurrentMissionArea?.Id;
        var didOurMissionExpire = (ActiveMissionAreas ?? []).Find(entry => entry.MissionAreaId == current) is { } ours
            && Time.UtcNow > ours.NextRefreshTimeUtc;
        var rotationUtc = currentMissionAreasSchedule?.NextRefreshTimeUtc;
        if (rotationUtc != lastRotationUtc)
            MissionAreasExpired?.Invoke(ActiveMissionAreas ?? [], didOurMissionExpire);
        lastRotationUtc = rotationUtc;
        await ListCurrentMissionAreas();
        MissionAreasUpdated?.Invoke(ActiveMissionAreas ?? [], didOurMissionExpire);
        return Time.UtcNow <= currentMissionAreasSchedule?.NextRefreshTimeUtc;
    }
}
