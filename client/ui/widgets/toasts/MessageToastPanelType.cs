namespace Trailvex.Client.UI;

/// <summary>A toast type with a fixed message and icon from content.</summary>
public class MessageToastPanelType : ToastPanelType
{
    /// <summary>The name of an icon in art/icons.</summary>
    [Authored] private string icon = "info";
    [Authored] private string message = "";

    /// <summary>Whether the toast has the error style.</summary>
    [Authored] private bool isError;

    public override Task<PanelViewBase?> GetViewTemplateAsync() => Task.FromResult<PanelViewBase?>(Ui.Template<ToastPV>(Layout));

    private Element Layout(ToastPV v) => (isError
        ? Parts.Toast(v, Look.ErrorToast, Parts.ToastIcon(icon, Palette.Card, Palette.Berry), Parts.ToastText(message, Palette.Ink).As(out v.message))
        : Parts.Toast(v, Look.NightToast, Parts.ToastIcon(icon, Palette.Sun, Palette.PineUp), Parts.ToastText(message, Palette.Paper).As(out v.message))
    ).Name(Name);
}
