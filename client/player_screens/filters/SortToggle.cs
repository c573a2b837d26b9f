/*
 * Passes its sorter to the view when its toggle is switched on, and restores the default order
 * when its group has no toggle left on.
 */
namespace Trailvex.Client.PlayerScreens;

/// <summary>Connects a toggle to one sorter of the parent <see cref="FilterView"/>.</summary>
public class SortToggle : Component
{
    internal Toggle? toggle;
    internal FilterView? filterView;
    internal ISorter sorter = null!;

    public void OnToggle(bool on)
    {
        if (on)
            filterView!.sorter = sorter;
        // While another toggle of the group is on, going off leaves the view's sorter as it is.
        if (toggle!.Group is { AnyTogglesOn: false })
            filterView!.RemoveSort();
    }

    protected override void Awake()
    {
        toggle ??= GetComponent<Toggle>();
        filterView ??= SceneObject.GetComponentInParent<FilterView>();
    }
}
