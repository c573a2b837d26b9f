using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>The toast for errors. Set its fields before each push; showing it resets them.</summary>
public class GenericErrorToastPVC : KelvadiPVCBehaviour<GenericErrorToastPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(GenericErrorToastPVC));

    public RequestErrorException? ExceptionContext;

    /// <summary>Shown in place of the backend's own message.</summary>
    public string? PlayerFacingMessage;

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        if (ExceptionContext == null)
            log.Warn("Showing an error without an exception: players may see the text of the view's template.");
        string?[] texts = [PlayerFacingMessage, ExceptionContext?.Error?.ErrorMessage];
        View!.Error.Text = texts.FirstOrDefault(text => !string.IsNullOrEmpty(text)) ?? View.TemplateMessage;
        WWiseHelper.PostEventWithoutCallback(View.ToastAppear);
        (ExceptionContext, PlayerFacingMessage) = (null, null);
    }
}
