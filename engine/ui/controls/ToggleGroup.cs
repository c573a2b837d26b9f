namespace Trailvex.Engine;

/// <summary>Keeps at most one of its toggles on; exactly one, unless <see cref="AllowSwitchOff"/>.</summary>
public class ToggleGroup : Component
{
    public bool AllowSwitchOff { get; set; }
    public bool AnyTogglesOn => throw new NotImplementedException();
}
