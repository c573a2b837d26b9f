using RaduruvUvava.NativeStepTracking;
using Trailvex.Client.Run;
using Trailvex.Client.Services;

namespace Trailvex.Client.Tests;

public sealed class LocationTests : IDisposable
{
    private const string Permission = "android.permission.ACCESS_FINE_LOCATION";

    private readonly LocationController locations = new();
    private readonly MockInputController input = new();
    private readonly TestGame game;

    public LocationTests()
    {
        game = new(locations, input);
        locations.Initialize();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Location_fixes_are_passed_on_unchanged()
    {
        game.Host.Phone.Speed = 18;
        Assert.False(locations.LocationSource.GetLocation().IsValid);

        game.Host.Run(locations.StartLocationSources());
        Assert.False(locations.LocationSource.GetLocation().IsValid);
        game.Host.Step(1);

        var fix = locations.LocationSource.GetLocation();
        Assert.Equal((18, 5, "fused"), (fix.DeviceSpeed.KilometersPerHour, fix.Accuracy.Meters, fix.Provider));
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void A_permission_granted_after_the_timeout_counts_unless_the_sources_were_stopped(bool isStopped, bool isReady)
    {
        game.Host.Phone.Grant(Permission, false);
        var start = locations.StartLocationSources();
        game.Host.Step(1, 29);
        Assert.False(start.IsCompleted);
        game.Host.Step(1, 2);
        Assert.True(start.IsCompleted);

        if (isStopped)
            locations.StopLocationSources();
        game.Host.Phone.Grant(Permission, true);
        game.Host.Step(frames: 2);

        Assert.Equal(isReady, locations.LocationSource.LocationReady);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // by the permission panel
    public void Location_that_is_switched_on_after_the_start_counts(bool wasStartedBefore)
    {
        if (wasStartedBefore)
            game.Host.Run(locations.StartLocationSources());
        game.Host.Phone.LocationEnabled = false;
        game.Host.Run(locations.StartLocationSources());
        Assert.False(locations.LocationSource.LocationReady);

        game.Host.Phone.LocationEnabled = true;
        game.Host.Step(frames: 2);

        Assert.True(locations.LocationSource is { LocationReady: true, HasLocationPermission: true });
    }

    [Fact]
    public void A_pretended_run_goes_east_and_counts_steps()
    {
        NativeStepTrackingController.InitializeBeforeSceneLoad();
        var before = NativeStepTrackingController.Instance!.CurrentStepCount;
        input.SetTargetSpeed(18);
        locations.LoadNewLocationSource("Mock");

        var first = locations.LocationSource.GetLocation();
        game.Host.Step(1);
        var second = locations.LocationSource.GetLocation();

        Assert.Equal((0, 0), (first.Longitude.Degrees, before));
        Assert.Equal(5 * MockLocationSource.EquatorLongitudeDegreesPerMeter, second.Longitude.Degrees, 1e-8);
        Assert.Equal(6, NativeStepTrackingController.Instance.CurrentStepCount);
    }

    [Theory]
    [InlineData(Reachability.Local, 1000, 25, true)]
    [InlineData(Reachability.Local, 1001, 25, false)]
    [InlineData(Reachability.Local, null, 25, false)]
    [InlineData(Reachability.Local, 20, 4, false)]
    [InlineData(Reachability.None, 20, 25, false)]
    public void A_good_reception_has_a_quick_network_and_exact_fixes(Reachability network, int? ping, int tolerance, bool isGood)
    {
        Device.Network = new Network(network, ping);
        var signal = Assets.Read<SignalStrengthController>($$"""
            { "$type": "SignalStrengthController", "pingTimeThreshold": 1, "locationSampleTime": 3, "locationAccuracyThreshold": {{tolerance}} }
            """);
        game.Host.Run(locations.StartLocationSources());
        game.Host.Step(1);

        Assert.Equal(isGood, game.Host.Run(signal.CheckSignalStrength()));
    }

    [Theory]
    [InlineData("Mock", LocationSourceType.Mock)]
    [InlineData("mock", LocationSourceType.AndroidFused)]
    [InlineData("2", LocationSourceType.AndroidFused)]
    [InlineData("Default", LocationSourceType.AndroidFused)]
    [InlineData("IosNative", LocationSourceType.AndroidFused)]
    public void Sources_change_by_their_exact_names(string name, LocationSourceType expected)
    {
        var before = locations.LocationSource;
        var changes = 0;
        locations.OnSourceReload += () => changes++;

        locations.LoadNewLocationSource(name);

        Assert.Equal((expected, changes == 0), (locations.LocationSource.LocationSourceType, ReferenceEquals(before, locations.LocationSource)));
    }

    private class Network(Reachability reachability, int? ping) : INetwork
    {
        public Reachability Reachability => reachability;
        public NetworkStatus Status => NetworkStatus.Verified;

        public async FrameTask<int> PingAsync(string host)
        {
            await FrameTask.CompletedTask;
            return ping ?? throw new TimeoutException();
        }

        public void VerifyAgain() { }
        public FrameTask<byte[]> GetAsync(string url, CancellationToken token = default) => throw new NotSupportedException();
        public FrameTask<string> PostFormAsync(string url, IReadOnlyDictionary<string, string> form) => throw new NotSupportedException();
    }
}
