namespace Trailvex.Client;

/// <summary>Sends the log files to the people who help players.</summary>
public class LoggingController : GameController<LoggingController>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(LoggingController));

    [Authored] private string shareEmail = "";
    [Authored] private string shareSubject = "";
    [Authored] private string shareText = "";
    [Authored] private string defaultFailedMessage = "";

    /// <summary>What helps to understand a player's report: account, version, device.</summary>
    public string GenerateDeviceInfo(string? failedMessage = null) => throw new NotImplementedException();

    /// <summary>A mail with the logs of this and the earlier launches.</summary>
    public void ShareAllZipped(string? bugReport = null) => throw new NotImplementedException();
}
