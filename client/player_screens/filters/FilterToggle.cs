namespace Trailvex.Client.PlayerScreens;

/// <summary>Lets a switch turn a filter on and off.</summary>
public class FilterToggle : Component
{
    internal FilterView? filterView;
    internal IFilter filter = null!;

    public void OnToggle(bool on) => filterView!.Switch(filter, on);

    protected override void Awake() => filterView ??= SceneObject.GetComponentInParent<FilterView>();
}
