using Trailvex.Client.Datastore;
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
using Trailvex.Client.Utility;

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
