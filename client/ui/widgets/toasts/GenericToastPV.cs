namespace Trailvex.Client.UI;

/// <summary>Shows one sentence.</summary>
public partial class GenericToastPV : ToastPV
{
    public void SetMessage(string text) => message.Text = text;
}
