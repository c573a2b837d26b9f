using Trailvex.Client.Host;

namespace Trailvex.Client.Screens;

/// <summary>Shows why login or start-up failed, and the time until a retry is allowed.</summary>
public class FailedLoginPVC : ErrorPVC
{
    private static readonly ILog log = LogManager.GetLogger(nameof(FailedLoginPVC));

    // Set before each push.
    public BootstrappingStateDetail? StateDetail { get; set; }
    public Exception? Exception { get; set; }
    public string? FaultedOpName { get; set; }

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        if (StateDetail != null && Exception != null)
            SetMessage(StateDetail, Exception, BootstrapperController.Instance.IsUsingDev);
        else
            log.Info("Can't show error since StateDetail or Exception is null!");
    }

    /// <param name="isDeveloper">Whether to show the developer message, phase and operation instead of the player message.</param>
    public void SetMessage(BootstrappingStateDetail stateDetail, Exception exception, bool isDeveloper)
    {
        var refusal = exception as RequestErrorException;
        var code = refusal?.Error?.Error ?? PlayFabErrorCode.Unknown;
        var error = refusal == null ? $"Exception: {exception.GetType().Name}" : $"<b>{refusal.FunctionName}</b> error!\nError Code - {code}";
        View!.Message.Text = isDeveloper
            ? $"{stateDetail.DeveloperMessage} (Phase: {stateDetail.State}) (Op: {FaultedOpName})\n\n{error}"
            : $"{stateDetail.PlayerMessage}\n\nError Code - <b>{code}</b>";
        // A connection error's message is written for players: it names the service that didn't answer.
        if (code == PlayFabErrorCode.ConnectionError)
            View.Message.Text += $"\n\n{refusal!.Message}";
    }

    protected override void Update()
    {
        if (!IsVisible || !IsViewLoaded)
            return;
        var bootstrapper = BootstrapperController.Instance;
        View!.Action.Text = bootstrapper.CanBootstrap
            ? "Please try again."
            : $"Please try again in {bootstrapper.LoginCooldownRemaining:N0} seconds.";
    }
}
