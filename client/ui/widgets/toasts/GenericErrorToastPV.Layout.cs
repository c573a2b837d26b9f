/*
 * Builds the error toast, whose text label is both Error and message; LoadAsync saves the text
 * given here as TemplateMessage.
 */
namespace Trailvex.Client.UI;

[Template("ui/ErrorToast")]
public partial class GenericErrorToastPV : ILayout<GenericErrorToastPV>
{
    public static Element Layout(GenericErrorToastPV v) => Parts.Toast(
        v,
        Look.ErrorToast,
        Parts.ToastIcon("warning", Palette.Card, Palette.Berry),
        Parts.ToastText("Something went wrong. Please try again.", Palette.Ink).As(out v.Error).As(out v.message));
}
