namespace Trailvex.Client.UI;

/// <summary>Shows an error message. The layout's own text is the fallback when there is no message.</summary>
public partial class GenericErrorToastPV : ToastPV
{
    internal Label Error = null!;

    public string TemplateMessage { get; private set; } = "";

    public override async Task LoadAsync()
    {
        await base.LoadAsync();
        TemplateMessage = Error.Text;
    }
}
