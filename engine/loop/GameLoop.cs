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

    /// <summary>What the player has done since the last frame; set before each frame.</summary>
    public IReadOnlyList<InputEvent> Events { get; set; } = [];

    /// <summary>Somebody has asked for the end; the present frame still runs to its own.</summary>
    public bool MustQuit { get; private set; }

    public bool IsQuitting { get; private set; }

    /// <summary>Whether this frame has changed the picture.</summary>
    public bool HasDrawn { get; private set; }

    /// <summary>Whether the next frame should come at full rate.</summary>
    public bool NeedsFrame => movingFrame == Clock.Frame || TweenStep.IsMoving || World.Rounds.HasStarts || UiFrame.NeedsDraw;

    /// <summary>Whether work that was begun in the quit callbacks is still going on.</summary>
    public bool HasLastWork => lastWork.Exists(work => !work.IsCompleted);

    /// <summary>Called in every frame by what moves by itself: clips, scroll views, videos.</summary>
    public void KeepMoving() => movingFrame = Clock.Frame;

    public void RequestQuit()
    {
        MustQuit = true;
        Wake();
    }

    /// <summary>Runs what has to be there before the first scene, once.</summary>
    public void PrepareFirstScene()
    {
        if (isPrepared)
            return;
        isPrepared = true;
        foreach (var (method, _) in GameAssemblies.MethodsMarked<BeforeFirstSceneAttribute>().OrderBy(found => found.Mark.Order))
            Callback.Run(method.CreateDelegate<Action>());
    }

    /// <summary>Tells the components. Frames should go on until their last work has ended.</summary>
    public void BeginQuit()
    {
        if (IsQuitting)
            return;
        IsQuitting = takesLastWork = true;
        foreach (var component in SceneObject.FindAll<Component>())
            component.RunQuit();
        takesLastWork = false;
    }

    /// <summary>Work that nobody waits for; the end of the game does, when it was begun in a quit callback.</summary>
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

    /// <summary>Frames for posted work can come thick and fast: the picture doesn't follow each of them.</summary>
    private void Draw()
    {
        var now = Clock.Elapsed.TotalSeconds;
        HasDrawn = UiFrame.NeedsDraw && now - lastDraw > 0.9 * FramePace.Fast;
        if (!HasDrawn)
            return;
        lastDraw = now;
        Window.Draw(UiFrame.Draw);
    }

    /// <summary>The player turns to something else, or comes back.</summary>
    internal static void TellFocus(bool focused)
    {
        Device.Screen?.IsGameFocused = focused;
        (Device.App as HostApp)?.TellFocus(focused);
        foreach (var component in SceneObject.FindAll<Component>())
            component.RunFocus(focused);
    }
}
