namespace Trailvex.Client.UI;

/// <summary>Writes the game's version into the label on its object.</summary>
public class ClientVersionSimple : Component
{
    protected override void Start()
    {
        var version = Device.App.Version;
        GetComponent<Label>()!.Text = "Client: " + (string.IsNullOrEmpty(version) ? "Unkown" : version);
    }
}
