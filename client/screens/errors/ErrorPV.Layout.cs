using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

// What the layouts of all error panels are made of.
public partial class ErrorPV
{
    private static readonly TextStyle words = Look.Label with { Weight = FontWeight.Medium, LineHeight = 1.4f };

    /// <summary>A popup with a sign on top.</summary>
    /// <param name="icon">One of art/icons.</param>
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

    /// <summary>What happened, and then what to do.</summary>
    /// <param name="actionColor">Dark enough to be read on paper.</param>
    private protected Element Words(string header, string message, string action, Color actionColor) => Ui.Column(
        Ui.Text(header, Look.Title).As(out Header),
        Ui.Text(message, words).As(out Message),
        Ui.Text(action, words.On(actionColor) with { Weight = FontWeight.Bold }).As(out Action)
    ).Gap(10);

    /// <summary>The button for reports beside the others.</summary>
    private protected Element Controls(params Element[] buttons) => Ui.Row([
        Parts.IconButton("bug", OnReportBugAction).As(out ReportBug).Size(92, 84),
        .. buttons.Select(button => button.Size(0, 84).Flex()),
    ]).Gap(12);
}
