/*
 * Reaches the backend's version in two ways: a typed function call, whose failures go to the
 * caller, and a plain form post that names the same function and only logs the raw answer.
 */
namespace Trailvex.Client.Host;

/// <summary>Asks the backend for its version.</summary>
public class ClientServerVersionService : GameService<ClientServerVersionService>
{
    public const string FunctionFieldName = "FunctionName";
    public const string CurrentServerVersionFunctionName = nameof(VersionFunctions.CurrentServerVersion);

    private static readonly ILog log = LogManager.GetLogger(nameof(ClientServerVersionService));

    public FrameTask<ReleaseVersionResponse> GetCurrentServerVersion() => CallFunction(VersionFunctions.CurrentServerVersion);

    /// <summary>Requests the version from this URL without a login and logs the response.</summary>
    public async FrameTask GetCurrentServerVersion(string requestURL)
    {
        // A failed request ends in the log, so the caller can't tell it from a success by awaiting
        // the task.
        try
        {
            var form = new Dictionary<string, string> { [FunctionFieldName] = CurrentServerVersionFunctionName };
            var answer = await Device.Network.PostFormAsync(requestURL, form);
            log.Info($"Result\n{answer}");
        }
        catch (HttpRequestException e)
        {
            log.Info(e.Message);
        }
    }
}
