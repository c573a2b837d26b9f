using Trailvex.Client.Social;

namespace Trailvex.Client.Services;

/// <summary>The scene objects of notifications, crash reports, tools and spatial audio. They live below the host, and so outlast every scene.</summary>
public static class ServiceObjects
{
    public static Element Layout() => Ui.Layer(
        Ui.Layer().Name(nameof(GameNotificationsManager)).With<Element, GameNotificationsManager>(manager => manager.IconFolder = "art/app"),
        Ui.Layer().Name(nameof(CrashlyticsController)).With(out CrashlyticsController _),
        Ui.Layer().Name(nameof(PlayerRelationshipTests)).With(out PlayerRelationshipTests _),
        SpatialAudio()).Name("Services");

    /// <summary>Inactive until the audio settings have started.</summary>
    private static Element SpatialAudio()
    {
        var head = Ui.Layer().Name("Head").With(out AudioListenerHead listener);
        // The run graphs find these two by name and post their sounds on them.
        Element[] speakers = [Ui.Layer().Name("Skills"), Ui.Layer().Name("MusicRoom")];
        List<SceneObject> receivers = [.. speakers.Select(speaker => speaker.Object)];
        return Ui.Layer([head, .. speakers]).Name(nameof(SpatialAudioManager)).Inactive()
            .With<Element, SpatialAudioManager>(manager => (manager.headObj, manager.volumeRtpcReceivers) = (listener, receivers));
    }
}
