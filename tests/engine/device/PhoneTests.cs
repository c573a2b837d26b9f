/*
 * Checks the simulated phone behind the game: location and step plugins, permissions, background
 * work, opening addresses, mail and the network state. Plugins are reached by class and method
 * name through NativeObject, as on a device, and host.Phone sets what the phone experiences. Time
 * passes only through host.Step, by a quarter of a second unless another length is given, and the
 * expected numbers depend on that.
 */
using System.Globalization;

namespace Trailvex.Engine.Tests;

public sealed class PhoneTests : IDisposable
{
    private const string Location = "com.raduruvuvava.location.LocationActivity";
    private const string Steps = "com.raduruvuvava.steptracking.StepCounterPlugin";

    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_runner_leaves_a_fix_each_second_that_shows_his_speed()
    {
        var plugin = new NativeObject(Location);
        Assert.False(plugin.Call<bool>("HasLocationPermission"));
        plugin.Call<object>("RequestLocationPermission");
        Assert.True(plugin.Call<bool>("HasLocationPermission"));
        host.Phone.Speed = 12;
        // Permission alone is not enough: two seconds pass without a fix because updates have not
        // been started.
        host.Step(frames: 8);
        Assert.False(plugin.Call<bool>("HasLocation"));
        Assert.Throws<InvalidOperationException>(() => plugin.Call<double>("GetLatitude"));

        plugin.Call<object>("StartLocationUpdates");
        host.Step(frames: 4);
        // A second object sees the same fix, so the location belongs to the phone and not to the
        // object that asked for it.
        var other = new NativeObject(Location);
        Assert.True(other.Call<bool>("HasLocation"));
        var (latitude, longitude) = (plugin.Call<double>("GetLatitude"), plugin.Call<double>("GetLongitude"));
        // With the four steps before, 10.75 s have passed since the start of updates. The last fix
        // came at 10 s and is therefore 0.75 s old.
        host.Step(frames: 39);
        Assert.Equal(host.UtcNow.AddSeconds(-0.75).ToUnixTimeMilliseconds(), plugin.Call<long>("GetTime"));
        host.Step();
        Assert.Equal(12 / 3.6, plugin.Call<double>("GetSpeed"), 3);
        Assert.Equal(5f, plugin.Call<float>("GetAccuracy"));
        Assert.False(plugin.Call<bool>("IsMock"));
        // The two positions are from seconds 1 and 11, so they lie ten seconds apart: 12 km/h is
        // 3.33 m/s, which gives about 33 m.
        Assert.Equal(10 * 12 / 3.6, Meters(latitude, longitude, plugin.Call<double>("GetLatitude"), plugin.Call<double>("GetLongitude")), 0);
    }

    [Fact]
    public void Steps_are_told_while_someone_listens_and_counted_while_the_sensor_is_on()
    {
        var listener = new SceneObject("Counter").AddComponent<StepListener>();
        // The speed is in km/h; 0.762 m/s makes one step a second at a step length of 0.762 m.
        host.Phone.Speed = 0.762f * 3.6f;
        // Nobody listens yet, but these five steps count, so the first number heard is 6.
        host.Step(1, frames: 5);
        var plugin = NativeObject.CallStatic<NativeObject>(Steps, "getInstance")!;
        plugin.Call<object>("startListening", "Counter", "Hear");
        // The small surplus keeps rounding from leaving a step just short of its second.
        host.Step(1.0001f, frames: 3);
        // Three seconds without the sensor add nothing, so the count goes on from 8 to 9.
        host.Phone.MotionEnabled = false;
        host.Step(1, frames: 3);
        host.Phone.MotionEnabled = true;
        host.Step(1);
        plugin.Call<object>("stopListening");
        host.Step(1);
        Assert.Equal([6, 7, 8, 9], listener.Counts);
    }

    [Fact]
    public void Unknown_plugins_and_methods_are_refused()
    {
        Assert.Contains("com.example.Camera", Assert.Throws<ArgumentException>(() => new NativeObject("com.example.Camera")).Message);
        Assert.Throws<MissingMethodException>(() => new NativeObject(Location).Call<object>("TakePicture"));
    }

    [Fact]
    public void A_refused_permission_stays_refused_until_the_settings_change()
    {
        const string name = "android.permission.ACTIVITY_RECOGNITION";
        host.Phone.Grant(name, false);
        // A stored refusal answers at once with false; only Grant, which plays the part of the
        // phone's settings, changes it.
        Assert.False(host.Run(Device.Permissions.Request(name)));
        host.Phone.Grant(name, true);
        Assert.True(Device.Permissions.Has(name));
        Assert.True(host.Run(Device.Permissions.Request("another")));
    }

    [Fact]
    public void Background_work_comes_back_every_period_until_it_is_stopped()
    {
        var runs = new List<int>();
        var id = Device.Background.Start(500, runs.Add, _ => { });
        // Five steps are 1.25 s, so a period of 500 ms ends twice, at 0.5 s and 1 s.
        host.Step(frames: 5);
        Device.Background.Stop(id);
        host.Step(frames: 5);
        Assert.Equal([id, id], runs);
        Assert.Throws<ArgumentException>(() => Device.Background.Stop(id));
    }

    [Fact]
    public void Only_addresses_of_the_web_and_mail_are_opened()
    {
        Device.App.OpenUrl("https://example.org/a b");
        // The refused addresses must also leave no trace in host.Opened, which is compared as a
        // whole below.
        foreach (var url in new[] { "file:///etc/passwd", "/bin/sh", "javascript:alert(1)", "" })
            Assert.Throws<ArgumentException>(() => Device.App.OpenUrl(url));
        Assert.Equal(["https://example.org/a%20b"], host.Opened);
    }

    [Fact]
    public void A_player_without_a_browser_is_told()
    {
        new BareComputer(Device.App.DataPath).OpenUrl("https://example.org");
        // A step of length zero builds the message without letting time pass.
        host.Step(0);
        Assert.Equal("Nothing on this computer can open that.", host.Texts());
    }

    [Fact]
    public void A_mail_comes_with_the_folder_of_its_files()
    {
        var log = Path.Combine(Device.App.DataPath, "log.zip");
        File.WriteAllText(log, "zip");
        Device.Share.Mail("help@example.org", new("Logs & more", "Hello", Files: [log]), "Send");
        // A mail address cannot carry files, so the folder is opened first and the mail second.
        Assert.Equal("zip", File.ReadAllText(Path.Combine(host.Opened[0], "log.zip")));
        Assert.Equal("mailto:help@example.org?subject=Logs%20%26%20more&body=Hello", host.Opened[1]);
    }

    [Fact]
    public void Without_a_connection_requests_fail_at_once()
    {
        host.Phone.Network = Reachability.None;
        Assert.Equal(NetworkStatus.Offline, Device.Network.Status);
        // No step runs, so the task must already have failed when it is returned.
        Assert.True(Device.Network.GetAsync("http://127.0.0.1:1/").IsFaulted);
    }

    /// <summary>
    /// Treats the ground as flat, which is exact enough for some tens of metres. Degrees of
    /// longitude shrink with the cosine of the latitude; 0.0001 degrees to the north are about 11
    /// m.
    /// </summary>
    private static double Meters(double latitude, double longitude, double toLatitude, double toLongitude)
    {
        var north = double.DegreesToRadians(toLatitude - latitude);
        var east = double.DegreesToRadians(toLongitude - longitude) * Math.Cos(double.DegreesToRadians(latitude));
        return 6_371_000 * Math.Sqrt(north * north + east * east);
    }

    /// <summary>
    /// Reports that no program took the address, which leads to the message for the player.
    /// </summary>
    private sealed class BareComputer(string folder) : HostApp(folder, folder)
    {
        protected override bool TryOpen(string address) => false;
    }

    private sealed class StepListener : Component
    {
        public List<int> Counts { get; } = [];
        /// <summary>
        /// Found by its name, which startListening receives as text, so renaming it here alone
        /// would break the test.
        /// </summary>
        private void Hear(string count) => Counts.Add(int.Parse(count, CultureInfo.InvariantCulture));
    }
}
