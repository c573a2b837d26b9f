/*
 * Ties a panel's asset id to the controller and view types that run it. The non-generic base lets
 * a caller create the controller without knowing those types; the generic subclass supplies them
 * and builds an element that holds the controller and the component that registers it with the
 * stack's provider.
 */
namespace Trailvex.Client.UI;

/// <summary>On the constant that holds a panel type's asset id: registers a controller for that panel with a stack.</summary>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public abstract class PanelAttribute(StackName stack) : Attribute
{
    public StackName Stack => stack;

    public abstract Element CreateController(string assetId, RegisterEvent registerOn);
}

/// <inheritdoc/>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public sealed class PanelAttribute<TController, TView>(StackName stack) : PanelAttribute(stack)
    where TController : PanelViewControllerBehaviourBase<TView>, new()
    where TView : PanelViewBase
{
    public override Element CreateController(string assetId, RegisterEvent registerOn) => Ui.Layer().Name("PVC - " + Path.GetFileName(assetId))
        .With<Element, TController>(controller =>
        {
            // Awake reads this value, so it must be set before Awake runs. The registerer below
            // gets the same event.
            controller.controllerCreationTime = registerOn;
            controller.referenceMode = AssetReferenceMode.Address;
            controller.panelTypeReference = new(assetId);
        })
        .With<Element, PanelViewControllerRegisterer>(registerer =>
        {
            registerer.RegsiterOnEvent = registerOn;
            registerer.referenceMode = AssetReferenceMode.Address;
            registerer.providerReference = new(Stack.ProviderId);
        });
}
