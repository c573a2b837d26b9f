namespace Trailvex.Client;

/// <summary>The tabs at the bottom of the menu screens. Each leads to one screen, which then stands alone.</summary>
public class MainTabs : Component, ILayout<MainTabs>
{
    public static Element Layout(MainTabs v) => Parts.BottomTabs(
        v.Tab("bag", "Kit", "Inventory"),
        v.Tab("run", "Run", "Home").OnBackKey());

    private Element<NavTab> Tab(string icon, string text, string panel) => Parts.BottomTab(icon, text, panel, () => Open(panel));

    private static void Open(string panel)
    {
        if (DataStoreValues.CurrentPanel != panel)
            PVCHelper.Instance.ClearThenPushMain(new($"panels/{panel}")).Forget();
    }
}
