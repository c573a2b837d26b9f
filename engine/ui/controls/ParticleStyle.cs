namespace Trailvex.Engine;

/// <summary>The look and motion of particles. Speeds are in units per second, angles in degrees anticlockwise from the right.</summary>
/// <param name="Colors">Taken in turn.</param>
/// <param name="Burst">How many start at once.</param>
/// <param name="Rate">How many follow each second until it is stopped.</param>
/// <param name="Life">Seconds until one has faded away.</param>
/// <param name="Spread">The range of angles around <paramref name="Direction"/>.</param>
/// <param name="Gravity">Added to the speed downwards each second.</param>
/// <param name="Picture">Null draws small squares.</param>
public sealed record ParticleStyle(IReadOnlyList<Color> Colors, float Size = 10, int Burst = 0, float Rate = 0, float Life = 1,
    float Speed = 200, float Direction = 90, float Spread = 360, float Gravity = 0, Sprite? Picture = null);
