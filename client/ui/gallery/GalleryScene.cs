using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.UI;

/// <summary>Every piece and widget in its states, for developers: the program opens it with --gallery.</summary>
public static class GalleryScene
{
    public const string Name = "Gallery";

    [Scene(Name)]
    public static Element Layout() => Ui.Layer(
        Ui.Layer().Name("Input").With(out EventSystem _).With(out UIEventManager _),
        Ui.Make<Gallery>().Fill()
    ).Fill().With(out Canvas _).With(out Rules _);

    /// <summary>The fields judge what is typed by the game's own rules.</summary>
    private sealed class Rules : Component
    {
        protected override void Awake() =>
            GameMaster.Instance.Take([Assets.Get<PlayerInputValidationController>("controllers/PlayerInputValidationController")]).Forget();
    }
}
