using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Datastore;

/// <summary>Writes a value into a label as it stands; tags in it show as text.</summary>
public class TextLabelVB : DataStoreViewBinding
{
    public string path = "";

    /// <summary>When the layout names none: the label of its own object, or that of its child "Text".</summary>
    public Label? label;

    protected override void Start()
    {
        label ??= GetComponent<Label>() ?? Transform.Find("Text")?.GetComponent<Label>();
        Follow<object?>(path, value => label!.Text = Label.Escape(value?.ToString() ?? ""), init: false);
    }
}
