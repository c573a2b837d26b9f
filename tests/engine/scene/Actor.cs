/*
 * A component that writes each lifecycle callback into a static list shared by all its instances,
 * so tests can compare the order across objects. Take returns the story so far and empties it.
 */
namespace Trailvex.Engine.Tests;

/// <summary>Records every lifecycle callback in <see cref="Story"/>.</summary>
internal class Actor : Component
{
    public static readonly List<string> Story = [];

    /// <summary>Extra actions to run in a callback, by the callback's name.</summary>
    public Dictionary<string, Action> Acts { get; } = [];

    protected override void Awake() => Tell("Awake");
    protected override void OnEnable() => Tell("OnEnable");
    protected override void Start() => Tell("Start");
    protected override void Update() => Tell("Update");
    protected override void LateUpdate() => Tell("LateUpdate");
    protected override void OnDisable() => Tell("OnDisable");
    protected override void OnDestroy() => Tell("OnDestroy");

    public static string Take()
    {
        var told = string.Join(", ", Story);
        Story.Clear();
        return told;
    }

    /// <summary>
    /// Records before acting, so whatever the action causes appears after its own step.
    /// </summary>
    private void Tell(string step)
    {
        Story.Add($"{Name} {step}");
        if (Acts.TryGetValue(step, out var act))
            act();
    }
}
