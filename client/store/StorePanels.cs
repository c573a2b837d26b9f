/*
 * Declares the store's panel paths, each tagged with its controller type, its view type and its
 * stack: the store and its two purchase modals use the main stack, the sold-out notice the toast
 * stack.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

[Panels]
public static class StorePanels
{
    [Panel<StorePVC, StorePV>(StackName.Main)]
    public const string Store = "panels/Store";

    [Panel<PurchaseConfirmationModalPVC, PurchaseConfirmationModalPV>(StackName.Main)]
    public const string PurchaseConfirmation = "panels/PurchaseConfirmation";

    [Panel<PurchaseSuccessfulModalPVC, PurchaseSuccessfulModalPV>(StackName.Main)]
    public const string PurchaseSuccessful = "panels/PurchaseSuccessful";

    [Panel<ToastPVC, ToastPV>(StackName.Toast)]
    public const string SoldOutToast = "panels/SoldOutToast";
}
