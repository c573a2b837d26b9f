namespace Trailvex.Server;

[CloudFunction("ApplyActionsToCurrentMap")]
internal sealed class ApplyActionsToCurrentMap : ICloudFunction<ApplyActionsToCurrentMapRequest, ApplyActionsToCurrentMapResponse>
{
    private const int MostActions = 100;

    public async FrameTask<ApplyActionsToCurrentMapResponse> Run(Call call, ApplyActionsToCurrentMapRequest request)
    {
        if (request.Actions!.Count > MostActions)
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Too many actions.");
        var actions = new MapActions(call, call.Player.Map.View());
        var results = new List<MapActionResult>();
        foreach (var action in request.Actions)
            results.Add(await actions.Apply(action));
        return new() { ActionResults = results, MapDetail = call.Player.Map.View() };
    }
}
