namespace Trailvex.Client.PlayerScreens;

/// <summary>Lets a switch choose the order of a list.</summary>
public class SortToggle : Component
{
    internal Toggle? toggle;
    internal FilterView? filterView;
    internal ISorter sorter = null!;

    public void OnToggle(bool on)
    {
        if (on)
            filterView!.sorter = sorter;
        if (toggle!.Group is { AnyTogglesOn: false })
            filterView!.RemoveSort();
    }

    protected override void Awake()
    {
        toggle ??= GetComponent<Toggle>();
        filterView ??= SceneObject.GetComponentInParent<FilterView>();
    }
}
