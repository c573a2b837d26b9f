namespace Trailvex.Client.UI;

/// <summary>Tells what went wrong; the text of its layout serves when nobody knows.</summary>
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
