using Trailvex.Client.Datastore;
using static Trailvex.Client.Events.DailyLoginPanelPVC;

namespace Trailvex.Client.Events;

/// <summary>Sits on a tab's toggle: stores its tab when the toggle is turned on, and shows whether its tab is the stored one.</summary>
public class DailyLoginTabToggler : Component
{
    internal EDailyTab tab;
    internal CanvasGroup selectedObject = null!;
    internal CanvasGroup nonselectedObject = null!;

    public void OnToggle(bool on)
    {
        if (on && tab != EDailyTab.NONE && DataStore.GetOrDefault(DataPaths.DailyPopupTab, EDailyTab.NONE) != tab)
            DataStore.Set(DataPaths.DailyPopupTab, tab);
    }

    public void OnDailyPopupTabHandler(EDailyTab tab)
    {
        selectedObject.Fade(tab == this.tab);
        nonselectedObject.Fade(tab != this.tab);
    }

    protected override void OnEnable() => DataStore.AddListener<EDailyTab>(DataPaths.DailyPopupTab, OnDailyPopupTabHandler);

    protected override void OnDisable() => DataStore.RemoveListener<EDailyTab>(DataPaths.DailyPopupTab, OnDailyPopupTabHandler);
}
