namespace Trailvex.Client.PlayerScreens;

/// <summary>Connects a toggle to one filter of the parent <see cref="FilterView"/>.</summary>
public class FilterToggle : Component
{
    internal FilterView? filterView;
    internal IFilter filter = null!;

    public void OnToggle(bool on) => filterView!.Switch(filter, on);

    protected override void Awake() => filterView ??= SceneObject.GetComponentInParent<FilterView>();
}
