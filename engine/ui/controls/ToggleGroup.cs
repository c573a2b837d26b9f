/*
 * Tracks the toggles that registered through Add and enforces the choice between them. A Toggle
 * consults Needs before it goes off and calls SwitchOffOthers once it is on; Start lights the
 * first one when a choice is required and none is made.
 */
namespace Trailvex.Engine;

/// <summary>Keeps at most one of its active toggles on; exactly one, unless <see cref="AllowSwitchOff"/>.</summary>
public class ToggleGroup : Component
{
    private readonly List<Toggle> toggles = [];

    public bool AllowSwitchOff { get; set; }

    public bool AnyTogglesOn => toggles.Exists(toggle => toggle.IsOn);

    protected override void Start()
    {
        if (!AllowSwitchOff && !AnyTogglesOn && toggles.Count > 0)
            toggles[0].IsOn = true;
    }

    internal void Add(Toggle toggle)
    {
        if (toggles.Contains(toggle))
            return;
        toggles.Add(toggle);
        // A toggle that arrives lit wins over the one already on.
        if (toggle.IsOn)
            SwitchOffOthers(toggle, notify: true);
    }

    internal void Remove(Toggle toggle) => toggles.Remove(toggle);

    /// <summary>Whether this toggle is the one that has to stay on.</summary>
    internal bool Needs(Toggle toggle) =>
        !AllowSwitchOff && IsActiveAndEnabled && toggles.Contains(toggle) && !toggles.Exists(other => other != toggle && other.IsOn);

    internal void SwitchOffOthers(Toggle toggle, bool notify)
    {
        if (!IsActiveAndEnabled || !toggles.Contains(toggle))
            return;
        // ToList takes a snapshot, since listeners run inside this loop and may add or remove
        // toggles.
        foreach (var other in toggles.Where(other => other != toggle && other.IsOn).ToList())
        {
            if (notify)
                other.IsOn = false;
            else
                other.SetIsOnWithoutNotify(false);
        }
    }
}
