using Trailvex.Client.Player;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

// The blackboard of the run, which graphs and screens read.
public partial class ActiveRunController
{
    public FloatReference DistancePreferred = new();
    public FloatReference DistanceKilometers = new();
    public FloatReference DistanceMiles = new();

    /// <summary>Minutes for each unit, with a fraction; the fields below split it into whole minutes and seconds.</summary>
    public FloatReference CurrentPacePreferred = new();
    public FloatReference CurrentPacePreferredMinutes = new();
    public FloatReference CurrentPacePreferredSeconds = new();
    public FloatReference CurrentPaceMiles = new();
    public FloatReference CurrentPaceMilesMinutes = new();
    public FloatReference CurrentPaceMilesSeconds = new();
    public FloatReference CurrentPaceKilometers = new();
    public FloatReference CurrentPaceKilometersMinutes = new();
    public FloatReference CurrentPaceKilometersSeconds = new();
    public FloatReference InstantPaceKilometers = new();

    /// <summary>The player's own paces in minutes per kilometre.</summary>
    public FloatReference NormalPace = new();
    public FloatReference FastPace = new();
    public FloatReference SlowPace = new();

    public FloatReference TargetDistance = new();
    public FloatReference GroupDistance = new();

    /// <summary>In seconds.</summary>
    public FloatReference TimeElapsed = new();

    public FloatReference TeamMaxHealth = new();
    public FloatReference TeamHealth = new();
    public FloatReference EnemyHealth = new();
    public FloatReference CollectionItems_TotalForRun = new();

    public IntReference PlayersJoined = new();
    public IntReference PlayerCount = new();
    public IntReference PlayersPlacement = new();
    public IntReference CollectionCount = new();
    public IntReference CollectionTotal = new();
    public IntReference Remote1Count = new();
    public IntReference Remote2Count = new();

    public StringReference Local_ID = new();
    public StringReference Local_Role = new();
    public StringReference Local_Adjective = new();
    public StringReference Local_Noun = new();
    public StringReference Joined_Adjective = new();
    public StringReference Joined_Noun = new();
    public StringReference FirstPlace_Adjective = new();
    public StringReference FirstPlace_Noun = new();
    public StringReference SecondPlace_Adjective = new();
    public StringReference SecondPlace_Noun = new();
    public StringReference ThirdPlace_Adjective = new();
    public StringReference ThirdPlace_Noun = new();

    public BoolReference Won = new();
    public BoolReference Lost = new();

    /// <summary>One slot for each remote player that graphs and screens can show.</summary>
    public RemotePlayerVariables[] RemotePlayers = [];

    /// <summary>Whether the slot with this zero-based index belongs to the player.</summary>
    internal bool IsRemotePlayer(int place, string? titleId) => RemotePlayers[place].Remote_ID.Value == titleId;

    /// <summary>Without pace settings, all three paces take the fast pace of the last run.</summary>
    private void ResetVariables()
    {
        foreach (var variable in new[]
        {
            DistancePreferred, DistanceMiles, DistanceKilometers,
            CurrentPacePreferred, CurrentPacePreferredMinutes, CurrentPacePreferredSeconds,
            CurrentPaceMiles, CurrentPaceMilesMinutes, CurrentPaceMilesSeconds,
            CurrentPaceKilometers, CurrentPaceKilometersMinutes, CurrentPaceKilometersSeconds,
            InstantPaceKilometers, CollectionItems_TotalForRun,
        })
            variable.Value = 0;

        SlowPace.Value = FastPace.Value;
        NormalPace.Value = FastPace.Value;
        TakePacesFromSettings("min/km");
    }

    /// <param name="loggedUnit">What the log writes after each pace.</param>
    private void TakePacesFromSettings(string loggedUnit = "")
    {
        if (PlayerController.Instance.PlayerSettings is not { BaselinePaceKmh: > 0, FastPaceKmh: > 0, SlowPaceKmh: > 0 } settings)
        {
            log.Info("No cached pace benchmarks; setting using default pace settings.");
            return;
        }

        NormalPace.Value = new PaceValue(settings.BaselinePaceKmh).TotalMinutesPerKilometer;
        FastPace.Value = new PaceValue(settings.FastPaceKmh).TotalMinutesPerKilometer;
        SlowPace.Value = new PaceValue(settings.SlowPaceKmh).TotalMinutesPerKilometer;
        log.Info("Set pace benchmarks from player settings: "
            + $"Slow - {SlowPace.Value}{loggedUnit} Normal - {NormalPace.Value}{loggedUnit} Fast - {FastPace.Value}{loggedUnit}");
    }

    private void UpdateVariables(ActiveRun run)
    {
        var gauge = new DistanceGauge(run.Speedometer);
        DistancePreferred.Value = (float)gauge.DistancePreferred;
        DistanceMiles.Value = (float)gauge.DistanceMiles;
        DistanceKilometers.Value = (float)gauge.DistanceKilometers;
        Tell(gauge.PacePreferred, CurrentPacePreferred, CurrentPacePreferredMinutes, CurrentPacePreferredSeconds);
        Tell(gauge.PaceMiles, CurrentPaceMiles, CurrentPaceMilesMinutes, CurrentPaceMilesSeconds);
        Tell(gauge.PaceKilometers, CurrentPaceKilometers, CurrentPaceKilometersMinutes, CurrentPaceKilometersSeconds);
        InstantPaceKilometers.Value = CurrentPaceKilometers.Value;
    }

    private static void Tell(TimeSpan pace, FloatReference total, FloatReference minutes, FloatReference seconds)
    {
        total.Value = (float)pace.TotalMinutes;
        minutes.Value = pace.Minutes;
        seconds.Value = pace.Seconds;
    }
}
