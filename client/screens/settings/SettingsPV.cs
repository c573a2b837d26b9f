namespace Trailvex.Client;

/// <summary>The menu of account, support and configuration.</summary>
[Template("ui/Settings")]
public class SettingsPV : PanelView, ILayout<SettingsPV>
{
    public static Element Layout(SettingsPV v) => Ui.Layer();
}
