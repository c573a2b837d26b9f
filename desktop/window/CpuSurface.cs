/*
 * Shows a picture without OpenGL by painting it into the surface that SDL keeps for the window and
 * then having SDL copy that to the screen.
 */
using System.Numerics;
using SDL;
using SkiaSharp;
using Trailvex.Engine;
using static SDL.SDL3;

namespace Trailvex.Desktop;

/// <summary>Paints into the window's own memory.</summary>
sealed unsafe class CpuSurface(SDL_Window* window) : IWindowSurface
{
    private readonly SDL_Window* window = window;

    public void Present(SKPicture picture, Vector2 pixelSize)
    {
        // Fetched anew each time, because resizing the window invalidates the surface.
        var surface = SDL_GetWindowSurface(window);
        if (surface == null)
            throw new InvalidOperationException($"The window gives no memory to paint on: {SDL_GetError()}");

        BandPainter.Paint(picture, new(surface->w, surface->h, SKColorType.Bgra8888, SKAlphaType.Premul), surface->pixels, surface->pitch);
        SDL_UpdateWindowSurface(window);
    }

    public void Dispose() { }
}
