/*
 * Applies a batch of map actions in order, so that later ones see what earlier ones changed; a
 * refused action doesn't stop the rest.
 */
namespace Trailvex.Server;

internal sealed class ApplyActionsToCurrentMap()
    : PlayerFunction<ApplyActionsToCurrentMapRequest, ApplyActionsToCurrentMapResponse>(MapFunctions.ApplyActionsToCurrentMap)
{
    private const int MostActions = 100;

    public override async FrameTask<ApplyActionsToCurrentMapResponse> Run(Call call, ApplyActionsToCurrentMapRequest request)
    {
        if (request.Actions!.Count > MostActions)
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Too many actions.");
        var actions = new MapActions(call, call.Player.Map.View());
        var results = new List<MapActionResult>();
        foreach (var action in request.Actions)
            results.Add(await actions.Apply(action));
        // Viewed again because the actions may have changed whether the player holds a bonus key.
        return new() { ActionResults = results, MapDetail = call.Player.Map.View() };
    }
}
