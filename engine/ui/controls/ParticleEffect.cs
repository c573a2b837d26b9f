using System.Numerics;
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>Emits particles from the centre of its rectangle: sparks, confetti, a glow. It doesn't block the pointer.</summary>
public class ParticleEffect : Graphic
{
    private readonly record struct Particle(float Birth, Vector2 Speed, float Spin, Color Color);

    private readonly List<Particle> particles = [];
    private float time;
    private float due; // particles due to be emitted
    private int made;

    public ParticleEffect() => RaycastTarget = false;

    public ParticleStyle Style { get; set; } = new([Color.White], Rate: 10);

    /// <summary>Whether particles are being emitted.</summary>
    public bool IsPlaying { get; private set; }

    public void Play()
    {
        if (particles.Count == 0)
            time = 0;
        (IsPlaying, due) = (Style.Rate > 0, 0);
        for (var i = 0; i < Style.Burst; i++)
            Add();
        SetDirty();
    }

    /// <summary>Stops emitting; existing particles live on.</summary>
    public void Stop() => IsPlaying = false;

    protected override void OnDisable()
    {
        base.OnDisable();
        particles.Clear();
    }

    protected override void Update()
    {
        if (!IsPlaying && particles.Count == 0)
            return;
        time += Time.Delta;
        particles.RemoveAll(particle => time - particle.Birth >= Style.Life);
        if (IsPlaying)
            due += Style.Rate * Math.Min(Time.Delta, Style.Life);
        for (; due >= 1; due--)
            Add();
        SetDirty();
    }

    protected internal override Rect DrawnArea(Rect rect) =>
        rect.Expand(Style.Speed * Style.Life + Style.Gravity * Style.Life * Style.Life / 2 + Style.Size);

    protected override void Draw(SKCanvas canvas, Rect rect)
    {
        using var paint = new SKPaint { IsAntialias = true };
        foreach (var particle in particles)
        {
            var age = time - particle.Birth;
            var place = rect.Center + particle.Speed * age + new Vector2(0, Style.Gravity * age * age / 2);
            var color = particle.Color * Color * Tint;
            color = color with { A = color.A * (1 - MathF.Pow(age / Style.Life, 2)) };
            canvas.Save();
            canvas.Translate(place.X, place.Y);
            canvas.RotateDegrees(particle.Spin * age);
            var size = Style.Size;
            if (Style.Picture is { } picture)
                picture.Draw(canvas, new(-size / 2, -size / 2, size, size), color);
            else
            {
                paint.Color = color.ToSkia();
                canvas.DrawRect(-size / 2, -size / 3, size, size * 2 / 3, paint);
            }
            canvas.Restore();
        }
    }

    private void Add()
    {
        var angle = float.DegreesToRadians(Style.Direction + Style.Spread * (Randomness.Effects.NextSingle() - 0.5f));
        var speed = Style.Speed * (0.5f + Randomness.Effects.NextSingle() / 2);
        var spin = Style.Picture == null ? 720 * (Randomness.Effects.NextSingle() - 0.5f) : 0;
        particles.Add(new(time, new Vector2(MathF.Cos(angle), -MathF.Sin(angle)) * speed, spin, Style.Colors[made++ % Style.Colors.Count]));
    }
}
