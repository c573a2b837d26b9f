namespace Trailvex.Client.UI;

/// <summary>A toast with a plain message.</summary>
public partial class GenericToastPV : ToastPV
{
    public void SetMessage(string text) => message.Text = text;
}
