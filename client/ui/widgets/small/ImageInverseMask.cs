using System.Numerics;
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

/// <summary>
/// An image with a hole: it is seen only outside the graphic above it, and stays in its place when that graphic moves. Touches go
/// through it.
/// </summary>
public class ImageInverseMask : Image
{
    /// <summary>What it lies over.</summary>
    internal RectTransform? transformToCenter;

    protected override void Awake()
    {
        if (Transform.Parent?.GetComponent<Graphic>() is { } hole)
            hole.Mask = MaskMode.Outside;
    }

    protected override void Update() => Transform.Position = transformToCenter.Exists() ? transformToCenter.Position : Vector2.Zero;

    protected override bool HitTest(Vector2 local) => !base.HitTest(local);
}
