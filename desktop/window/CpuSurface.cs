using System.Numerics;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Trailvex.Desktop;

/// <summary>Paints into the window's own memory, in horizontal bands side by side.</summary>
sealed unsafe class CpuSurface(SDL_Window* window) : IWindowSurface
{
    private const int Bands = 8;

    private readonly SDL_Window* window = window;

    public string Name => "CPU";

    public void Present(SKPicture picture, Vector2 pixelSize)
    {
        var surface = SDL_GetWindowSurface(window);
        if (surface == null)
            throw new InvalidOperationException($"The window gives no memory to paint on: {SDL_GetError()}");

        var (width, height, pitch, pixels) = (surface->w, surface->h, surface->pitch, surface->pixels);
        var rows = (height + Bands - 1) / Bands;
        Parallel.For(0, Bands, band =>
        {
            var top = band * rows;
            if (top >= height)
                return;

            var info = new SKImageInfo(width, Math.Min(rows, height - top), SKColorType.Bgra8888, SKAlphaType.Premul);
            using var part = SKSurface.Create(info, pixels + top * pitch, pitch);
            part.Canvas.Clear(SKColors.Black);
            part.Canvas.Translate(0, -top);
            part.Canvas.DrawPicture(picture);
        });
        SDL_UpdateWindowSurface(window);
    }

    public void Dispose() { }
}
