namespace Trailvex.Engine;

public static class SoundEngine
{
    public static uint Post(SoundEvent e, SceneObject on, SoundCallbacks flags = 0, Action<object?, SoundCallbacks, SoundCallbackInfo>? callback = null, object? cookie = null) => throw new NotImplementedException();
    public static void SetSwitch(SoundSwitch s, SceneObject on) => throw new NotImplementedException();
    public static void SetState(SoundState s) => throw new NotImplementedException();
    public static void SetRtpc(SoundRtpc p, float value, SceneObject on) => throw new NotImplementedException();
    public static float GetRtpc(SoundRtpc p, SceneObject on) => throw new NotImplementedException();
    public static string CurrentLanguage => throw new NotImplementedException();

    /// <summary>Mixes the next samples, left and right in turn. Called from the audio device's thread.</summary>
    internal static void Fill(Span<float> samples) => samples.Clear();
}
