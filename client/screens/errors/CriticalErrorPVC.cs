using Trailvex.Client.Host;
using Trailvex.Client.Run;

namespace Trailvex.Client.Screens;

/// <summary>Watches the log for fatal errors, and then shows a panel whose button restarts the game.</summary>
public class CriticalErrorPVC : ErrorPVC
{
    private const string unhandledExceptionClass = nameof(UnhandledRequestErrorException);
    private const string unhandledGameStateClass = nameof(UnhandledGameStateException);

    private static readonly ILog log = LogManager.GetLogger(nameof(CriticalErrorPVC));

    /// <summary>The error codes of a connection failure and a timeout, as they appear in the log.</summary>
    private static readonly string[] lostConnections =
        [$"[{PlayFabErrorCode.ConnectionError}]", $"[{PlayFabErrorCode.CloudScriptAzureFunctionsExecutionTimeLimitExceeded}]"];

    /// <summary>Whether the first fatal error was a connection failure or timeout; null before any. Later errors are treated as its consequences.</summary>
    private bool? isConnectionLost;

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        ((CriticalErrorPV)View!).ShowCause(isConnectionLost == true);
    }

    public override async FrameTask DoAction()
    {
        (View as CriticalErrorPV)?.ShowRestarting();
        await base.DoAction();
        if (ActiveRunController.Instance is { IsInRun: true } run)
            run.EndRun(RunEndReason.Quit_Running_With_Error);
        if (ScriptableSingleton<BootstrapperController>.InstanceExists)
            BootstrapperController.Instance.Restart();
        else
            Device.App.Quit();
    }

    /// <summary>Called for every log entry. What it logs itself doesn't raise the event again.</summary>
    public void OnLogHandler(string condition, string stackTrace, LogKind type)
    {
        if (type is not (LogKind.Error or LogKind.Exception) || !(NamesFatalException(condition) || NamesFatalException(stackTrace)))
            return;
        log.Error("Received a game breaking exception!");
        isConnectionLost ??= lostConnections.Any(stackTrace.Contains);
        PushCritical().Forget();
    }

    protected override void Awake()
    {
        base.Awake();
        EngineLog.MessageLogged += OnLogHandler;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        EngineLog.MessageLogged -= OnLogHandler;
    }

    private static bool NamesFatalException(string text) =>
        text.Contains(unhandledExceptionClass, StringComparison.Ordinal) || text.Contains(unhandledGameStateClass, StringComparison.Ordinal);
}
