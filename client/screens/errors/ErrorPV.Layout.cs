using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

// Layout parts shared by all error panels.
public partial class ErrorPV
{
    private static readonly TextStyle words = Look.Label with { Weight = FontWeight.Medium, LineHeight = 1.4f };

    /// <summary>A popup with a large icon above its content.</summary>
    /// <param name="icon">The name of an icon in art/icons.</param>
    private protected Element Panel(StackName stack, string panelType, string icon, Color color, params Element[] content)
    {
        referenceMode = AssetReferenceMode.Address;
        (panelTypeRef, stackRef, providerRef) = (new(panelType), new(stack.StackId), new(stack.ProviderId));
        var sign = Ui.Layer(Parts.Icon(icon, color, 72).Place(Align.Center)).Back(new(Palette.Night, 64)).Size(128, 128).Place(Align.Center);
        var popup = Parts.PopupFrame(Ui.Column(
            Ui.Layer(sign).Back(new(color)).Size(0, 196),
            Ui.Column(content).Padding(28, 24).Gap(16)
        ).Back(Look.Popup).Clip(), out _);
        Popper = popup.Object.AddPopper(stack);
        return popup;
    }

    /// <summary>The header, the message and the line that says what to do.</summary>
    /// <param name="actionColor">Must be readable on <see cref="Palette.Paper"/>.</param>
    private protected Element Words(string header, string message, string action, Color actionColor) => Ui.Column(
        Ui.Text(header, Look.Title).As(out Header),
        Ui.Text(message, words).As(out Message),
        Ui.Text(action, words.On(actionColor) with { Weight = FontWeight.Bold }).As(out Action)
    ).Gap(10);

    /// <summary>A row of the bug report button and the given buttons.</summary>
    private protected Element Controls(params Element[] buttons) => Ui.Row([
        Parts.IconButton("bug", OnReportBugAction).As(out ReportBug).Size(92, 84),
        .. buttons.Select(button => button.Size(0, 84).Flex()),
    ]).Gap(12);
}
