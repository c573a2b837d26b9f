namespace Trailvex.Client;

/// <summary>The first thing that a player sees.</summary>
public static class BootScene
{
    public const string Name = "Bootstrapper";

    [Scene(Name)]
    public static Element Layout() => Ui.Layer([.. Host(), Ui.Make<BootstrapperPVC>().Fill()]).Fill();

    /// <summary>The host outlives this scene: after a restart it is there already.</summary>
    private static IEnumerable<Element> Host() => SceneObject.FindAny<GameMaster>() != null
        ? []
        :
        [
            Ui.Layer().Name(nameof(GameMaster)).With<Element, GameMaster>(host => host.BootstrapperMusic = Assets.Get<SoundEvent>("sound/events/Music_Boot")),
            Ui.Layer().Name(nameof(CurrentFigmaTheme)).With<Element, CurrentFigmaTheme>(theme =>
                (theme.themes, theme.startingTheme) = (Assets.Get<FigmaThemes>("themes/Themes"), "FirstLight")),
        ];
}
