namespace Trailvex.Client.UI;

/// <summary>A toast that says one authored sentence.</summary>
public class MessageToastPanelType : ToastPanelType
{
    /// <summary>One of art/icons.</summary>
    [Authored] private string icon = "info";
    [Authored] private string message = "";

    /// <summary>It tells that something went wrong.</summary>
    [Authored] private bool isError;

    public override Task<PanelViewBase?> GetViewTemplateAsync() => Task.FromResult<PanelViewBase?>(Ui.Template<ToastPV>(Layout));

    private Element Layout(ToastPV v) => (isError
        ? Parts.Toast(v, Look.ErrorToast, Parts.ToastIcon(icon, Palette.Card, Palette.Berry), Parts.ToastText(message, Palette.Ink).As(out v.message))
        : Parts.Toast(v, Look.NightToast, Parts.ToastIcon(icon, Palette.Sun, Palette.PineUp), Parts.ToastText(message, Palette.Paper).As(out v.message))
    ).Name(Name);
}
