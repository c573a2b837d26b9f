namespace Trailvex.Client.Host;

/// <summary>Asks the backend for its version.</summary>
public class ClientServerVersionService : GameService<ClientServerVersionService>
{
    private const string FunctionFieldName = "FunctionName";

    private static readonly ILog log = LogManager.GetLogger(nameof(ClientServerVersionService));

    public FrameTask<ReleaseVersionResponse> GetCurrentServerVersion() => CallFunction(VersionFunctions.CurrentServerVersion);

    /// <summary>Asks as a stranger, at this address; the answer only goes to the log.</summary>
    public async FrameTask GetCurrentServerVersion(string requestURL)
    {
        try
        {
            var form = new Dictionary<string, string> { [FunctionFieldName] = VersionFunctions.CurrentServerVersion.Name };
            var answer = await Device.Network.PostFormAsync(requestURL, form);
            log.Info($"Result\n{answer}");
        }
        catch (HttpRequestException e)
        {
            log.Info(e.Message);
        }
    }
}
