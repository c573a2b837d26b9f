namespace Trailvex.Engine;

/// <summary>The main thread of the game: runs its frames until the game is over.</summary>
internal sealed class GameLoop : FrameContext, IDisposable
{
    private readonly List<Task> lastWork = [];
    private bool isPrepared;
    private bool takesLastWork;
    private double lastDraw = -1;
    private int movingFrame = -1;

    public GameLoop(TimeProvider time, IHostWindow window) : base(time)
    {
        if (Main != null)
            throw new InvalidOperationException("There is a game already: only one can run at a time.");
        Window = window;
        Main = this;
        UiFrame.PixelSize = window.PixelSize;
    }

    /// <summary>The one game of this process.</summary>
    public static GameLoop? Main { get; private set; }

    public World World { get; } = new();
    public IHostWindow Window { get; }

    /// <summary>The input events since the last frame; set before each frame.</summary>
    public IReadOnlyList<InputEvent> Events { get; set; } = [];

    /// <summary>True once quitting was requested. The current frame still finishes.</summary>
    public bool MustQuit { get; private set; }

    public bool IsQuitting { get; private set; }

    /// <summary>Whether this frame has changed the picture.</summary>
    public bool HasDrawn { get; private set; }

    /// <summary>Whether the next frame should come at full rate.</summary>
    public bool NeedsFrame => movingFrame == Clock.Frame || TweenStep.IsMoving || World.Rounds.HasStarts || UiFrame.NeedsDraw;

    /// <summary>Whether asynchronous work started by the quit callbacks is still running.</summary>
    public bool HasLastWork => lastWork.Exists(work => !work.IsCompleted);

    /// <summary>Keeps the full frame rate. Clips, scroll views and videos call it in every frame in which they move.</summary>
    public void KeepMoving() => movingFrame = Clock.Frame;

    public void RequestQuit()
    {
        MustQuit = true;
        Wake();
    }

    /// <summary>Runs the <see cref="BeforeFirstSceneAttribute"/> methods, once.</summary>
    public void PrepareFirstScene()
    {
        if (isPrepared)
            return;
        isPrepared = true;
        foreach (var (method, _) in GameAssemblies.MethodsMarked<BeforeFirstSceneAttribute>().OrderBy(found => found.Mark.Order))
            Callback.Run(method.CreateDelegate<Action>());
    }

    /// <summary>Calls the components' quit callbacks. Keep running frames while <see cref="HasLastWork"/> is true.</summary>
    public void BeginQuit()
    {
        if (IsQuitting)
            return;
        IsQuitting = takesLastWork = true;
        foreach (var component in SceneObject.FindAll<Component>())
            component.RunQuit();
        takesLastWork = false;
    }

    /// <summary>Tracks a fire-and-forget task. Shutdown waits for those started in a quit callback.</summary>
    public void Release(Task work)
    {
        if (takesLastWork)
            lastWork.Add(work);
    }

    public void Dispose()
    {
        using (Enter())
        {
            IsQuitting = true;
            World.DestroyAll();
            SoundEngine.Close();
            Assets.Close();
            TweenStep.Reset();
            Input.Reset();
            Device.Close();
            LogSetup.Close();
        }
        Main = null;
    }

    protected override void Wake()
    {
        if (Main == this)
            Window.Wake();
    }

    protected override void RunSteps()
    {
        UiFrame.PixelSize = Window.PixelSize;
        foreach (var e in Events)
            if (e.Kind == InputKind.Focus)
                TellFocus(e.Focused);
        Input.Step(Events);
        Device.Step(Clock.UnscaledDelta);
        RunPosted();
        World.Rounds.RunStarts();
        World.Rounds.RunUpdates();
        RunWaits(FrameStep.Update);
        TweenStep.Run();
        World.Rounds.RunLateUpdates();
        RunWaits(FrameStep.LateUpdate);
        UiFrame.Layout();
        Draw();
        TweenStep.EndFrame(Clock.FrameAge);
        RunWaits(FrameStep.EndOfFrame);
        World.RemoveDestroyed();
    }

    /// <summary>Limits the drawing rate: posted work can trigger frames far more often than the screen needs.</summary>
    private void Draw()
    {
        var now = Clock.Elapsed.TotalSeconds;
        HasDrawn = UiFrame.NeedsDraw && now - lastDraw > 0.9 * FramePace.Fast;
        if (!HasDrawn)
            return;
        lastDraw = now;
        Window.Draw(UiFrame.Draw);
    }

    /// <summary>Tells the components that the game has lost or regained focus.</summary>
    internal static void TellFocus(bool focused)
    {
        Device.Screen?.IsGameFocused = focused;
        (Device.App as HostApp)?.TellFocus(focused);
        foreach (var component in SceneObject.FindAll<Component>())
            component.RunFocus(focused);
    }
}
