namespace Trailvex.Client.UI;

/// <summary>Keeps one of its toggles on, and takes no pointer input while a change's handlers run.</summary>
public class AsyncToggleGroup : Component
{
    internal CanvasGroup canvasGroup = null!;

    private readonly List<AsyncToggle> m_Toggles = [];

    public CanvasGroup CanvasGroup => canvasGroup;

    /// <summary>Whether all toggles may be off at once.</summary>
    public bool allowSwitchOff { get; set; }

    public void RegisterToggle(AsyncToggle toggle)
    {
        if (!m_Toggles.Contains(toggle))
            m_Toggles.Add(toggle);
    }

    public void UnregisterToggle(AsyncToggle toggle) => m_Toggles.Remove(toggle);

    public bool AnyTogglesOn() => ActiveToggles().Any();
    public IEnumerable<AsyncToggle> ActiveToggles() => m_Toggles.Where(toggle => toggle.Exists() && toggle.isOn);
    public AsyncToggle? GetFirstActiveToggle() => ActiveToggles().FirstOrDefault();

    /// <summary>Switches the other toggles off. Clears <c>BlocksRaycasts</c> on the canvas group, which the caller must restore.</summary>
    public async FrameTask NotifyToggleOn(AsyncToggle toggle, bool sendCallback)
    {
        ValidateToggleIsInGroup(toggle);
        canvasGroup.BlocksRaycasts = false;
        foreach (var other in m_Toggles.Where(other => other != toggle).ToList())
            await other.Set(false, sendCallback);
    }

    /// <summary>Switches the other toggles off when one that is already on joins the group.</summary>
    internal async FrameTask SwitchOffOthers(AsyncToggle toggle)
    {
        try
        {
            await NotifyToggleOn(toggle, sendCallback: true);
        }
        finally
        {
            canvasGroup.BlocksRaycasts = true;
        }
    }

    /// <summary>Switches all but one toggle off, and switches the first on if none is and <see cref="allowSwitchOff"/> is false.</summary>
    public async FrameTask EnsureValidState()
    {
        try
        {
            if (!allowSwitchOff && !AnyTogglesOn() && m_Toggles.Count > 0)
            {
                var first = m_Toggles[0];
                await first.Set(true, sendCallback: true);
                await NotifyToggleOn(first, sendCallback: true);
            }

            foreach (var other in ActiveToggles().Skip(1).ToList())
                await other.Set(false, sendCallback: true);
        }
        finally
        {
            canvasGroup.BlocksRaycasts = true;
        }
    }

    public async FrameTask SetAllTogglesOff(bool sendCallback)
    {
        var allowed = allowSwitchOff;
        allowSwitchOff = true;
        try
        {
            foreach (var toggle in m_Toggles.ToList())
                await toggle.Set(false, sendCallback);
        }
        finally
        {
            allowSwitchOff = allowed;
        }
    }

    public void ValidateToggleIsInGroup(AsyncToggle? toggle)
    {
        if (toggle == null || !m_Toggles.Contains(toggle))
            throw new ArgumentException($"Toggle {toggle?.Name} is not part of ToggleGroup {Name}", nameof(toggle));
    }

    protected override void OnEnable() => EnsureValidState().Forget();
    protected override void Start() => EnsureValidState().Forget();
}
