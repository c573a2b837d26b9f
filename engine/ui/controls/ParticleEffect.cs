namespace Trailvex.Engine;

/// <summary>Small pictures that fly out of a place: sparks, confetti, a glow.</summary>
public class ParticleEffect : Graphic
{
    public bool IsPlaying => throw new NotImplementedException();
    public void Play() => throw new NotImplementedException();

    /// <summary>Sends out no more; those on their way fly on.</summary>
    public void Stop() => throw new NotImplementedException();
}
