namespace Trailvex.Client;

/// <summary>The controllers of the world's screens; each makes its view when it is first shown.</summary>
[Template("ui/PanelControllers")]
public class PanelControllers : Component, ILayout<PanelControllers>
{
    public static Element Layout(PanelControllers _) => Ui.Layer(
        Main<FindRunScreenPVC, FindRunScreenPV>("panels/Home")
    );

    private static Element Main<Tcontroller, Tview>(string panelType)
        where Tcontroller : PanelViewControllerBehaviourBase<Tview>, new() where Tview : PanelViewBase =>
        Panel<Tcontroller, Tview>(panelType, PVCHelper.Instance.MainProvider);

    private static Element Panel<Tcontroller, Tview>(string panelType, PanelViewControllerProviderAssetReferenece provider)
        where Tcontroller : PanelViewControllerBehaviourBase<Tview>, new() where Tview : PanelViewBase =>
        Ui.Layer().Name(typeof(Tcontroller).Name)
            .With<Element, Tcontroller>(controller =>
            {
                controller.controllerCreationTime = RegisterEvent.UIManager;
                controller.referenceMode = AssetReferenceMode.Address;
                controller.panelTypeReference = new(panelType);
            })
            .With<Element, PanelViewControllerRegisterer>(registerer =>
            {
                registerer.RegsiterOnEvent = RegisterEvent.UIManager;
                registerer.referenceMode = AssetReferenceMode.Address;
                registerer.providerReference = new(provider.AssetId);
            });
}
