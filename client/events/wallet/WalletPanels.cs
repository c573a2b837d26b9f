/*
 * Binds each wallet panel's key to its controller, view and stack, so that code can refer to it by
 * key.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

[Panels]
public static class WalletPanels
{
    [Panel<BrineflareLinkPVC, BrineflareLinkPV>(StackName.Main)]
    public const string BrineflareLink = "panels/BrineflareLink";

    [Panel<ToastPVC, ToastPV>(StackName.Toast)]
    public const string WalletLinkFailedToast = "panels/WalletLinkFailedToast";
}
