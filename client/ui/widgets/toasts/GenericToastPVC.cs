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

/// <summary>Keeps its sentence for the next push.</summary>
public class GenericToastPVC : KelvadiPVCBehaviour<GenericToastPV>
{
    internal string text = "";

    public void SetMessage(string text) => this.text = text;

    public override FrameTask ViewWillAppear()
    {
        View!.SetMessage(text);
        return FrameTask.CompletedTask;
    }
}
