/*
 * Prepares the success modal in two stages. Layout must run first, because it fills the subview
 * templates and reward sounds that Setup looks up once the modal has appeared. The body's button
 * and Android's back button both end in OnFinished.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>Shows what was bought, with a sound that suits it.</summary>
[Template("ui/PurchaseSuccessful")]
public class PurchaseSuccessfulModalPV : PurchaseModalPV<PurchaseSuccessfulModalPVC, PurchaseSuccessfulModalPV>, ILayout<PurchaseSuccessfulModalPV>
{
    internal readonly AudioEventRewardTypeDict audioEventRewardTypeDict = [];

    public static Element Layout(PurchaseSuccessfulModalPV v)
    {
        v.subviewsDict[PurchaseModalType.Single] = PurchaseModalSubviewSingleItem.Template("It's yours", "Done");
        v.subviewsDict[PurchaseModalType.Multiple] = PurchaseModalSubviewMultipleItems.Template("All yours", "Done");
        v.subviewsDict[PurchaseModalType.Donation] = Ui.Template<PurchaseModalSubview>(Thanks);
        foreach (var reward in Enum.GetValues<AudioEventRewardType>())
            v.audioEventRewardTypeDict[reward] = Parts.Sound($"{reward}");
        var edge = Ui.Space(20).With<Element, TriggerButtonOnAndroidBackButtonPressed>(key => key.eventTriggerOverride.Bind(v.OnFinished));
        return v.Popup(edge);
    }

    /// <summary>
    /// Popup has already put the edge space in the same parent, so the new body is moved ahead of
    /// it.
    /// </summary>
    public void Setup(BaseItem baseItem) => ShowSubview(baseItem, OnFinished, audioEventRewardTypeDict).Transform.SiblingIndex = 0;

    private static Element Thanks(PurchaseModalSubview subview)
    {
        // Created without an action, since the handler belongs to the component that With adds to
        // this button.
        var share = Parts.Button("Share", (Action?)null, Look.QuietOnColor, "share").With(out AddShareToSubview sharing);
        return PurchaseModalSubview.Layout(subview, "The hedge thanks you", "Done", share.OnClick(sharing.OnClickShare));
    }
}
