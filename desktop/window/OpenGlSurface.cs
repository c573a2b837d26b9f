using System.Numerics;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Trailvex.Desktop;

sealed unsafe class OpenGlSurface : IWindowSurface
{
    private const uint Rgba8 = 0x8058, Renderer = 0x1F01;

    /// <summary>Software OpenGL renderers. Drawing on the CPU directly takes half the time and 100 MB less.</summary>
    private static readonly string[] slowRenderers = ["llvmpipe", "softpipe", "SwiftShader", "GDI Generic"];

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* context;
    private readonly GRContext skia;
    private Vector2 size;
    private GRBackendRenderTarget? target;
    private SKSurface? surface;

    private OpenGlSurface(SDL_Window* window, SDL_GLContextState* context, GRContext skia)
    {
        this.window = window;
        this.context = context;
        this.skia = skia;
    }

    /// <summary>
    /// False on a Linux machine without a graphics device (Mesa, NVIDIA, WSL). Asking OpenGL itself would load a software renderer, which can't be unloaded.
    /// </summary>
    public static bool MayBeAccelerated => !OperatingSystem.IsLinux() || Path.Exists("/dev/dri") || Path.Exists("/dev/nvidiactl") || Path.Exists("/dev/dxg");

    /// <summary>Sets the required OpenGL context attributes. Call before creating the window.</summary>
    public static void DeclareContext()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
    }

    /// <summary>Null when the machine has no usable OpenGL.</summary>
    public static OpenGlSurface? TryCreate(SDL_Window* window)
    {
        var context = SDL_GL_CreateContext(window);
        if (context == null)
            return null;

        if (IsSlow())
        {
            SDL_GL_DestroyContext(context);
            return null;
        }

        SDL_GL_SetSwapInterval(1);
        // Under X11 the EGL entry points resolve to functions that crash when called.
        var functions = GRGlInterface.Create(name => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
        var skia = functions == null ? null : GRContext.CreateGl(functions);
        if (skia != null)
            return new OpenGlSurface(window, context, skia);

        SDL_GL_DestroyContext(context);
        return null;
    }

    public void Present(SKPicture picture, Vector2 pixelSize)
    {
        if (surface == null || pixelSize != size)
            Resize(pixelSize);

        surface!.Canvas.Clear(SKColors.Black);
        surface.Canvas.DrawPicture(picture);
        surface.Canvas.Flush();
        skia.Flush();
        SDL_GL_SwapWindow(window);
    }

    private static bool IsSlow()
    {
        var getString = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
        var renderer = getString == null ? null : Marshal.PtrToStringUTF8((nint)getString(Renderer));
        return renderer == null || slowRenderers.Any(renderer.Contains);
    }

    private void Resize(Vector2 pixelSize)
    {
        size = pixelSize;
        surface?.Dispose();
        target?.Dispose();
        target = new GRBackendRenderTarget((int)size.X, (int)size.Y, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
        surface = SKSurface.Create(skia, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
            ?? throw new InvalidOperationException($"OpenGL gives no surface of {size.X} × {size.Y} pixels.");
    }

    public void Dispose()
    {
        surface?.Dispose();
        target?.Dispose();
        skia.Dispose();
        SDL_GL_DestroyContext(context);
    }
}
