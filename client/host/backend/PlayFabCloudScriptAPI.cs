/*
 * Puts FunctionName into the path, so a request for Foo goes to function/Foo, through the same
 * BackendClient.Call as the player operations.
 */
namespace Trailvex.Client.Host;

/// <summary>Calls cloud functions.</summary>
public static class PlayFabCloudScriptAPI
{
    public static void ExecuteFunction(ExecuteFunctionRequest request, Action<ExecuteFunctionResult> onSuccess, Action<PlayFabError> onError) =>
        BackendClient.Call($"function/{request.FunctionName}", request, onSuccess, onError);
}
