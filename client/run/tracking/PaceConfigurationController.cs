using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.Run;

/// <summary>Derives the fast and slow paces from a baseline pace, and saves the player's baseline.</summary>
public class PaceConfigurationController : GameController<PaceConfigurationController>
{
    /// <summary>The range of baselines that a player can set, in seconds per mile. Their fast paces stay below 20 km/h.</summary>
    public const float SlowestBaseline = 1200, FastestBaseline = 340, FastestStepsBaseline = 480;

    private static readonly ILog log = LogManager.GetLogger(nameof(PaceConfigurationController));

    [Authored] private float useAValuesWhenLessThan = 7;
    [Authored] private float fastScalarA = 0.869565f;
    [Authored] private float slowScalarA = 1.25f;
    [Authored] private float fastScalarB = 0.854701f;
    [Authored] private float slowScalarB = 1.27f;
    [Authored] private float slowPaceFloor = 45;

    /// <summary>In km/h: slower runners have the A scalars, all others the B scalars.</summary>
    public float UseAValuesWhenLessThan => useAValuesWhenLessThan;
    public float FastScalarA => fastScalarA;
    public float SlowScalarA => slowScalarA;
    public float FastScalarB => fastScalarB;
    public float SlowScalarB => slowScalarB;

    /// <summary>The slowest allowed slow pace, in minutes per mile.</summary>
    public float SlowPaceFloor => slowPaceFloor;

    public (PaceValue Fast, PaceValue Slow) GetFastAndSlowPaceValues(PaceValue paceValue)
    {
        var (fastScalar, slowScalar) = paceValue.KilometersPerHour < useAValuesWhenLessThan ? (fastScalarA, slowScalarA) : (fastScalarB, slowScalarB);
        var perMile = paceValue.TotalMinutesPerMile;
        var fast = PaceValue.FromMinutesPerMile(fastScalar * perMile);
        var slow = PaceValue.FromMinutesPerMile(MathF.Min(slowPaceFloor, slowScalar * perMile));
        log.Info($"{nameof(GetFastAndSlowPaceValues)}: paceValue = {paceValue.TotalMinutesPerKilometer}min/km. "
            + $"FastPace = {fast.TotalMinutesPerKilometer}min/km, SlowPace = {slow.TotalMinutesPerKilometer}min/km");
        return (fast, slow);
    }

    /// <summary>The nearest baseline that the player could also set by hand.</summary>
    public static PaceValue ClampBaseline(PaceValue pace)
    {
        var slowest = PaceValue.FromMinutesPerMile(SlowestBaseline / 60);
        var fastest = PaceValue.FromMinutesPerMile((PlayerCustomDataController.Instance.EnableIndoorMode ? FastestStepsBaseline : FastestBaseline) / 60);
        return pace < slowest ? slowest : pace > fastest ? fastest : pace;
    }

    /// <summary>
    /// Shows the new pace at once, and completes when the backend has saved it. Throws when the request fails, and
    /// <see cref="OperationCanceledException"/> when a logout or a restart has overtaken it.
    /// </summary>
    public async FrameTask SetBaselineAsync(PaceValue paceValue)
    {
        log.Info($"{nameof(PaceConfigurationController)}.{nameof(SetBaselineAsync)}: set baseline pace to {paceValue}");
        var oldPace = DataStore.Get<PaceValue>(DataPaths.PlayerBaselinePace);
        DataStore.Set(DataPaths.PlayerBaselinePace, paceValue);
        var (fast, slow) = GetFastAndSlowPaceValues(paceValue);
        if (await PlayerController.Instance.UpdatePlayerPaceSettings(paceValue, fast, slow) != null)
            return;
        GameSession.Token.ThrowIfCancellationRequested();
        // The old pace may be that of another change that has failed too.
        var savedPace = PlayerController.Instance.PlayerSettings is { BaselinePaceKmh: > 0 and var saved } ? new PaceValue(saved) : oldPace;
        DataStore.Set(DataPaths.PlayerBaselinePace, savedPace);
        throw new RequestErrorException("UpdatePlayerSettings", PlayFabErrorCode.UnknownError, "The new pace was not stored.");
    }
}
