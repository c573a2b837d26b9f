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

/// <summary>Turns once in two seconds: something is being waited for.</summary>
internal sealed class BusyRing : LoadingWheel, ILayout<BusyRing>
{
    private const float Size = 32;

    public static Element Layout(BusyRing v)
    {
        var arc = Parts.Arc(Palette.Ink, 0.7f, 5);
        v.Wheel = arc.Transform;
        return Ui.Layer(arc.Size(Size, Size).Place(Align.Center)).Size(Size, Size);
    }
}
