using System.Diagnostics.CodeAnalysis;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Host;

/// <summary>Base of every controller: one asset that owns the state and the rules of one feature.</summary>
public abstract class GameController<T> : ScriptableSingleton<T> where T : GameController<T>
{
    private static readonly ILog log = LogManager.GetLogger(typeof(T).Name);

    /// <summary>The toast for failed requests; the same for every controller unless its asset names another.</summary>
    [Authored] protected ToastPanelTypeAssetReference genericToast = new(WidgetPanels.ErrorToast);

    /// <summary>Tells the player about a failure in a toast; returns at once.</summary>
    /// <param name="ex">Null when no request has failed: then there must be a message.</param>
    public void PushGenericErrorToast(RequestErrorException? ex, string? playerFacingMessage = null) =>
        PushGenericErrorToastAsync(ex, playerFacingMessage).Forget();

    [DoesNotReturn]
    public void LogErrorThenThrow(RequestErrorException ex)
    {
        LogError(ex);
        throw ex;
    }

    public void LogError(RequestErrorException ex) => LogError(ex.FunctionName, ex.Error, ex);

    public void LogError(string? functionName, PlayFabError? error, RequestErrorException? ex) =>
        log.Fatal($"<b>{functionName}</b> error!\nError Code - {error?.Error ?? PlayFabErrorCode.Unknown}", ex);

    /// <summary>Shows why a claim has failed. It may be paid all the same, with a lost answer, so the game asks again for what the player has.</summary>
    protected void ReportFailedClaim(RequestErrorException ex)
    {
        PushGenericErrorToast(ex);
        QuestController.Instance.DidPlayerActionDirtiedQuests = true;
        PlayerController.Instance.RefreshLocalPlayerInventory().Forget();
    }

    private async FrameTask PushGenericErrorToastAsync(RequestErrorException? ex, string? playerFacingMessage)
    {
        var panelType = await genericToast.LoadCached();
        var toast = await PVCHelper.Instance.GetToastPVC<GenericErrorToastPVC>(panelType);
        if (!toast.Exists())
        {
            log.Error("Failed to push error since we cannot get the PVC!");
            return;
        }

        toast.ExceptionContext = ex;
        toast.PlayerFacingMessage = string.IsNullOrEmpty(playerFacingMessage) ? ex?.Error?.ErrorMessage : playerFacingMessage;
        ToastController.Instance.TryPushToast(panelType);
    }
}
