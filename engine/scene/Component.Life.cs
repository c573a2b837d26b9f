namespace Trailvex.Engine;

/// <summary>Lifecycle: when each callback is called.</summary>
public abstract partial class Component
{
    private bool isAwake;
    private bool isRunning;
    private bool hasStarted;
    private ComponentSteps steps = null!;

    internal bool IsDestroyed { get; private set; }

    /// <summary>The update order, assigned at the first activation.</summary>
    internal int Order { get; private set; }

    /// <summary>Whether the component is in the world's update lists.</summary>
    internal bool IsListed { get; set; }

    internal bool HasFrameSteps => steps.Update || steps.LateUpdate;

    internal void Join(SceneObject owner)
    {
        if (sceneObject != null)
            throw new InvalidOperationException($"This {GetType().Name} is on {sceneObject.Path} already.");
        sceneObject = owner;
        steps = ComponentSteps.Of(GetType());
        IsDestroyed = owner.IsDestroyed;
    }

    /// <summary>Runs the lifecycle callbacks needed after a change of the enabled or active state.</summary>
    internal void Refresh()
    {
        if (IsDestroyed)
            return;
        if (!isAwake)
        {
            if (!SceneObject.ActiveInHierarchy)
                return;
            isAwake = true;
            Order = World.Current.NextOrder();
            Call(static c => c.Awake());
        }
        if (!SceneObject.ActiveInHierarchy)
            StopAllRoutines();
        if (isRunning == IsActiveAndEnabled)
            return;
        isRunning = !isRunning;
        if (isRunning)
            Call(static c => c.OnEnable());
        else
            Call(static c => c.OnDisable());
        if (isRunning && (steps.Start && !hasStarted || HasFrameSteps))
            World.Current.Rounds.Add(this);
    }

    internal void RunStart()
    {
        if (hasStarted)
            return;
        hasStarted = true;
        if (steps.Start)
            Call(static c => c.Start());
    }

    internal void RunUpdate()
    {
        if (steps.Update)
            Call(static c => c.Update());
    }

    internal void RunLateUpdate()
    {
        if (steps.LateUpdate)
            Call(static c => c.LateUpdate());
    }

    internal void RunRectSizeChanged()
    {
        if (steps.RectSizeChanged && isAwake && !IsDestroyed)
            Call(static c => c.OnRectSizeChanged());
    }

    internal void RunFocus(bool focused)
    {
        if (focused)
            Call(static c => c.OnApplicationFocus(true));
        else
            Call(static c => c.OnApplicationFocus(false));
    }

    internal void RunQuit() => Call(static c => c.OnApplicationQuit());

    /// <summary>Destroys this component and removes it from its object.</summary>
    internal void DestroyNow()
    {
        Enabled = false;
        RunDestroy();
        SceneObject.Remove(this);
    }

    /// <summary>Runs the destroy callback; <see cref="OnDisable"/> has run already.</summary>
    internal void RunDestroy()
    {
        if (IsDestroyed)
            return;
        if (isAwake)
            Call(static c => c.OnDestroy());
        IsDestroyed = true;
        StopAllRoutines();
        if (destroySource != null)
            Callback.Run(destroySource.Cancel, this);
    }

    /// <summary>Runs a callback and logs its exception, so that one failing component doesn't stop the others.</summary>
    private void Call(Action<Component> step) => Callback.Run(this, step);
}
