namespace Trailvex.Client.UI;

/// <summary>Fills a label with the safety notice and the download size.</summary>
public class AddressablePopupPanelLabelMaker : Component
{
    internal Label? label;

    /// <summary>In megabytes.</summary>
    internal int size = 25;

    public static string GetLabelTemplate(int s) =>
        "Trailvex is a game that involves exercise. Make sure you stay aware of your surroundings when you play. \r\n\r\n"
        + $"Notice: The game will download a one-time {s}MB update.";

    protected override void Start()
    {
        label ??= GetComponent<Label>()!;
        label.Text = GetLabelTemplate(size);
    }

    protected override void OnDestroy() => label = null;
}
