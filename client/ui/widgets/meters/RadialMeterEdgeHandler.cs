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

/// <summary>Keeps an end piece at the end of a filled ring.</summary>
public class RadialMeterEdgeHandler : Component
{
    internal Image FillImage = null!;
    internal RectTransform EdgeFill = null!;
    internal RectTransform Edge = null!;

    public float Fill => FillImage.FillAmount;

    protected override void Update()
    {
        EdgeFill.Rotation = Fill * 360;
        Edge.Rotation = -Fill * 360;
    }
}
