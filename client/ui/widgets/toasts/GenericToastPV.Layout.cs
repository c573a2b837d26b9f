/*
 * Builds the plain toast with an empty message label, which SetMessage fills when the toast
 * appears.
 */
namespace Trailvex.Client.UI;

[Template("ui/GenericToast")]
public partial class GenericToastPV : ILayout<GenericToastPV>
{
    public static Element Layout(GenericToastPV v) => Parts.Toast(
        v,
        Look.NightToast,
        Parts.ToastIcon("info", Palette.Sun, Palette.PineUp),
        Parts.ToastText("", Palette.Paper).As(out v.message));
}
