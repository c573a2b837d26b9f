/*
 * Composes the start-up scene: persistent host objects, input, audio settings, the bootstrap
 * screen with its controller, and the boot panel stack. The view and event manager are made first,
 * since the controller's setup links them to each other and the panel layer needs the same event
 * manager. The scene can be laid out again after a restart, and then reuses the host objects.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Services;
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>The start-up scene, with the boot screen and its panel stack.</summary>
public static class BootScene
{
    public const string Name = "Bootstrapper";

    [Scene(Name)]
    public static Element Layout()
    {
        var input = Ui.Layer().Name("Input").With(out EventSystem _).With(out UIEventManager events);
        // Made before its controller, which gets it as an existing view; the callback below sets
        // the references in both directions.
        var screen = Ui.Make<BootstrapperPV>().As(out var view).Fill();
        var controller = Ui.Layer(screen).Fill().With<Element, BootstrapperPVC>(pvc =>
        {
            (pvc.useExistingView, pvc.panelView, view.controller, view.EventManager) = (true, view, pvc, events);
            (pvc.critcalStack, pvc.critcalProvider) =
                (Assets.Get<PanelStackSystem>(StackName.Boot.StackId), Assets.Get<PanelViewControllerProvider>(StackName.Boot.ProviderId));
            (pvc.clientServerVersionError, pvc.failedLogin) =
                (Assets.Get<PanelType>(ErrorPanels.ClientServerVersionError), Assets.Get<PanelType>(ErrorPanels.FailedLogin));
            pvc.addressablePopup = Assets.Get<PanelType>(ErrorPanels.AddressablesPopup);
            (pvc.promotionLine, pvc.charityPartner) = ("From the 1st to the 14th we plant a hedgerow", "<b>Greenbank Trust</b>");
        });
        // Host adds nothing once a GameMaster exists. That one check also covers the theme object,
        // so the two have to persist together. Only controllers of the Boot stack are registered
        // here, as they awake.
        return Ui.Layer([
            .. Host(),
            input,
            Ui.Make<AudioSettingsController>(),
            controller,
            .. PanelControllers.On(stack => stack == StackName.Boot, RegisterEvent.Awake),
            WorldScene.Layer(StackName.Boot, events),
        ]).Fill();
    }

    /// <summary>The objects that persist across scenes; empty after a restart, when they already exist.</summary>
    private static IEnumerable<Element> Host() => SceneObject.FindAny<GameMaster>() != null
        ? []
        :
        [
            Ui.Layer(ServiceObjects.Layout()).Name(nameof(GameMaster))
                .With<Element, GameMaster>(host => host.BootstrapperMusic = Parts.Sound("Music_Boot")),
            Ui.Layer().Name(nameof(CurrentFigmaTheme)).With<Element, CurrentFigmaTheme>(theme =>
                (theme.themes, theme.startingTheme) = (Assets.Get<FigmaThemes>("themes/Themes"), "FirstLight")),
        ];
}
