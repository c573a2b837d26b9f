using Trailvex.Client.Map;
using Trailvex.Client.Player;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

/// <summary>The home screen on a map of the test's choice. The backend accepts every action and changes nothing, unless the test says so.</summary>
public sealed class MapStage : IDisposable
{
    public MapStage()
    {
        OskelPlayerPrefs.SawBarrierRatingPrompt = true;
        Backend.Answer<ApplyActionsToCurrentMapRequest>(nameof(MapFunctions.ApplyActionsToCurrentMap), request =>
        {
            Batches.Add(request.Actions!);
            return new ApplyActionsToCurrentMapResponse { ActionResults = request.Actions!.ConvertAll(Apply), MapDetail = Map };
        });
    }

    public static PathroverMapController Controller => PathroverMapController.Instance;

    public HomeStage Home { get; } = new();
    public TestHost Host => Home.Host;
    public FakeBackend Backend => Home.Backend;
    public string Sight => Home.Sight;
    public List<string> Errors => Home.World.Errors;

    /// <summary>The backend's map. The client gets copies of it.</summary>
    public SingleplayerPathroverMapDetail Map { get; set; } = MapDetails.New();

    /// <summary>The batches that have arrived, oldest first.</summary>
    public List<List<MapAction>> Batches { get; } = [];

    public IEnumerable<EMapActionType> Sent => Batches.SelectMany(batch => batch).Select(action => action.Type);

    /// <summary>Called for each action; returns an error message to reject it, or null.</summary>
    public Func<MapAction, string?> OnAction { get; set; } = _ => null;

    public PathroverMapMainView Tab => Home.Home.View!.pathroverMapMainView;
    public PathroverMapView View => Tab.mapView!;

    /// <summary>Opens home on this map. Returns while a travel animation, if any, has only just begun.</summary>
    public void Open(SingleplayerPathroverMapDetail map, int pulses = 0)
    {
        Map = map;
        Controller.CachedMapDetail = BaseJsonObject.FromTypedJson<SingleplayerPathroverMapDetail>(BaseJsonObject.ToTypedJson(map));
        Give("Pulse", pulses);
        Home.Open();
        Host.Click("Not now"); // dismisses the cross-promotion prompt
        for (var frame = 0; frame < 40 && Tab.fadeGroup.Alpha == 1; frame++)
            Host.Step(0.05f);
    }

    public void Give(string item, int quantity)
    {
        if (quantity > 0)
            Home.World.Profile.Assets!.InventoryItems!.Add(KitStage.Stack(item, quantity));
        Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory());
    }

    /// <summary>Gives the ad unit its details from the backend.</summary>
    public static void OfferAds(string unit, int? viewsLeft = null) =>
        Assets.Get<AdUnit>($"ads/{unit}").details = new() { PlacementViewsRemaining = viewsLeft };

    public T Item<T>() => View.elementsDict.Values.OfType<T>().First();

    /// <summary>Taps a platform, wherever the map is scrolled to.</summary>
    public void Tap<T>() where T : MapNodeItem_Platform
    {
        Play(0.5f);
        Item<T>().OnTap();
        Play(1);
    }

    public void Click(string text) => Home.Click(text);

    public void Play(float seconds) => Host.Step(0.05f, (int)MathF.Round(seconds * 20));

    public void Dispose()
    {
        foreach (var unit in new[] { "MissingPulse", "BarricadeBonus" })
            Assets.Get<AdUnit>($"ads/{unit}").details = null;
        Home.Dispose();
    }

    private MapActionResult Apply(MapAction action) => OnAction(action) is { } refusal
        ? new() { ActionType = action.Type, Code = PlayFabErrorCode.InvalidRequest, Message = refusal }
        : new() { ActionType = action.Type };
}
