/*
 * Asks for a password reset e-mail and then replaces itself with a confirmation panel. While
 * shown, it listens to the DataStore path where the login popup leaves the address the player
 * typed, and copies the value into its field. The listener is added in PrepareInputs and removed
 * on both hide and destroy.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>Requests a password reset e-mail.</summary>
public partial class SendAccountRecoveryEmailPopupPV : AccountPopupPV
{
    private static readonly ILog log = LogManager.GetLogger(nameof(SendAccountRecoveryEmailPopupPV));

    /// <summary>Pushes the confirmation that the e-mail was sent.</summary>
    internal PanelPusher SuccessPanelPusher = null!;

    public override async Task ShowAsync(CancellationToken cancellationToken)
    {
        await base.ShowAsync(cancellationToken);
        PrepareInputs();
    }

    public void PrepareInputs()
    {
        EmailInputField.ResetState(true);
        SetLoginButtonEnabled(false);
        CancelButton.SceneObject.SetActive(true);
        // Removing first keeps a single registration when PrepareInputs runs more than once. The
        // field is reset before this, so the reset can't wipe an address that the listener
        // delivers.
        DataStore.RemoveListener<string>(DataPaths.ForgotPasswordEmail, OnForgotPasswordEmailChanged);
        DataStore.AddListener<string>(DataPaths.ForgotPasswordEmail, OnForgotPasswordEmailChanged, true);
    }

    public override Task HideAsync(CancellationToken cancellationToken)
    {
        // Stops listening before the base class hides the panel, so a later change no longer
        // alters the field.
        HideProcess();
        return base.HideAsync(cancellationToken);
    }

    public void OnForgotPasswordEmailChanged(string? value) => EmailInputField.SetText(value);

    /// <summary>
    /// Covers a popup that is destroyed without being hidden, which would otherwise leave the
    /// DataStore calling a dead view.
    /// </summary>
    protected override void OnDestroy() => HideProcess();

    protected override bool IsInputValidAfterEmailChange() => IsEmailValid(true);

    protected override bool IsInputValid() => IsEmailValid(true);

    protected override async FrameTask Send()
    {
        log.Info("Send account recovery email");
        await AuthController.SendAccountRecoveryEmailAsync(Email);
        // Reached only when the request didn't throw, so the confirmation never appears for a
        // failed one.
        await ThisPanelPopper.PopAsync();
        await FrameTask.NextFrame();
        await SuccessPanelPusher.PushAsync();
    }

    protected override bool ShowFailure(Exception failure)
    {
        // Shows the exception's own message under the field, whatever the failure was.
        EmailInputField.SetError(failure.Message);
        return true;
    }

    private void HideProcess() => DataStore.RemoveListener<string>(DataPaths.ForgotPasswordEmail, OnForgotPasswordEmailChanged);
}
