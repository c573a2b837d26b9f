namespace Trailvex.Engine;

/// <summary>Routines: asynchronous work that is cancelled when the object is deactivated.</summary>
public abstract partial class Component
{
    private List<Routine>? routines;

    /// <summary>Runs work that ends when it is stopped, or when the object is deactivated or destroyed.</summary>
    public Routine StartRoutine(Func<CancellationToken, FrameTask> body)
    {
        World.RequireMainThread();
        ArgumentNullException.ThrowIfNull(body);
        if (!SceneObject.ActiveInHierarchy || IsDestroyed)
            throw new InvalidOperationException($"{SceneObject.Path} is not active: no routine of its {GetType().Name} can run.");
        var routine = new Routine();
        (routines ??= []).Add(routine);
        Run(routine, body).AsTask().Forget(this);
        return routine;
    }

    public void StopRoutine(Routine? routine)
    {
        if (routine != null && routines?.Remove(routine) == true)
            routine.Stop();
    }

    public void StopAllRoutines()
    {
        if (routines is not { Count: > 0 })
            return;
        foreach (var routine in routines.ToArray())
            StopRoutine(routine);
    }

    private async FrameTask Run(Routine routine, Func<CancellationToken, FrameTask> body)
    {
        try
        {
            await body(routine.Token);
        }
        finally
        {
            StopRoutine(routine);
        }
    }
}
