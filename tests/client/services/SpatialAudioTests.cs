/*
 * Checks that SpatialAudioManager passes the master volume on to the sound engine and turns the
 * listener's head past a threshold. The constructor builds the manager on an inactive object, and
 * the volume test activates it when its preference is in place.
 */
using System.Numerics;
using Trailvex.Client.Datastore;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;

namespace Trailvex.Client.Tests;

public sealed class SpatialAudioTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly SpatialAudioManager manager;

    public SpatialAudioTests()
    {
        Device.Prefs.Set(DataPaths.audioSettingsMasterVolume, 0.5f);
        game.Host.Show<AudioSettingsController>();
        game.Host.Step();
        var owner = new SceneObject("Spatial");
        // The object is inactive while the component is added, so the manager is not enabled
        // before its head and receivers are assigned.
        owner.SetActive(false);
        manager = owner.AddComponent<SpatialAudioManager>();
        (manager.headObj, manager.volumeRtpcReceivers) = (owner.AddComponent<AudioListenerHead>(), [new("Receiver")]);
    }

    private float Volume => SoundEngine.GetRtpc(AudioSettingsController.Instance.MasterVolumeRtpc, manager.volumeRtpcReceivers[0]);

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_volume_starts_from_the_preference_and_follows_the_data_store_while_enabled()
    {
        // This differs from the 0.5 set in the constructor, so 25 shows that the preference is
        // read at enabling. Volumes from 0 to 1 become 0 to 100.
        Device.Prefs.Set(DataPaths.audioSettingsMasterVolume, 0.25f);
        manager.SceneObject.SetActive(true);
        Assert.Equal(25, Volume);

        DataStore.Set(DataPaths.audioSettingsMasterVolume, 0.75f);
        Assert.Equal(75, Volume);

        manager.SceneObject.SetActive(false);
        DataStore.Set(DataPaths.audioSettingsMasterVolume, 1f);
        Assert.Equal(75, Volume);
    }

    /// <summary>
    /// Angles wrap round: 314 degrees is a turn of 46 the other way and rotates the head, while 315
    /// is exactly 45 and does not. The pitch of 0.2 radians is there in every case and must not
    /// trigger a turn by itself.
    /// </summary>
    [Theory]
    [InlineData(45, false)]
    [InlineData(46, true)]
    [InlineData(314, true)]
    [InlineData(315, false)]
    public void Only_a_turn_of_more_than_45_degrees_rotates_the_head(float yaw, bool turns)
    {
        manager.HandleHeadRotationQuaternion(Quaternion.CreateFromYawPitchRoll(float.DegreesToRadians(yaw), 0.2f, 0));

        Assert.Equal(turns, !manager.headObj.Rotation.IsIdentity);
    }
}
