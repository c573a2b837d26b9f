using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.UI;

/// <summary>A scene for developers that shows every part and widget in its states. Start the program with --gallery to open it.</summary>
public static class GalleryScene
{
    public const string Name = "Gallery";

    [Scene(Name)]
    public static Element Layout() => Ui.Layer(
        Ui.Layer().Name("Input").With(out EventSystem _).With(out UIEventManager _),
        Ui.Make<Gallery>().Fill()
    ).Fill().With(out Canvas _).With(out Rules _);

    /// <summary>Loads the input validation controller, which the password field needs.</summary>
    private sealed class Rules : Component
    {
        protected override void Awake() =>
            GameMaster.Instance.Take([Assets.Get<PlayerInputValidationController>("controllers/PlayerInputValidationController")]).Forget();
    }
}
