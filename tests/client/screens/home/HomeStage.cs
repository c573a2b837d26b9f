using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Screens;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

/// <summary>The home screen of a player who has finished the first run and granted the location permission.</summary>
public sealed class HomeStage : IDisposable
{
    private readonly string title = PlayFabSettings.TitleId;

    public HomeStage()
    {
        PlayFabSettings.TitleId = BootstrapperController.Instance.ProdPlayFabSharedSettings.TitleId;
        World.Profile.PlayerExp = 300;
        Backend.Answer("UpdatePlayerSettings", new PlayerProfileSettingsDetail { BaselinePaceKmh = 8 });
        Host.Phone.Grant("android.permission.ACCESS_FINE_LOCATION", true);
        OskelPlayerPrefs.LocationConfirmation = true;
        TutorialController.Instance.MarkAllAsCompleted();
        PlayerCustomDataController.Instance.HasSeenRegistrationPrompt = true;
        PlayerCustomDataController.Instance.MapBasicTutorialSeen = PlayerCustomDataController.Instance.MapPulsesTutorialSeen = true;
        OskelPlayerPrefs.NextEmailAndPasswordRepromptTime = null;
        // The flag is static, so an earlier test that registered may have left it set.
        AuthenticationManagementController.Instance.ResetPlayerHasSeenEmailVerificationPrompt();
    }

    public WorldStage World { get; } = new();
    public TestHost Host => World.Host;
    public FakeBackend Backend => World.Backend;
    public FindRunScreenPVC Home { get; } = SceneObject.FindAny<FindRunScreenPVC>()!;

    /// <summary>The names of the visible panels, bottom first.</summary>
    public string Sight => World.Sight();

    /// <summary>Pushes the home screen and waits for its first popup.</summary>
    public void Open()
    {
        World.Push("Home");
        World.Settle();
    }

    /// <summary>Clicks a button and steps two seconds.</summary>
    public void Click(string text)
    {
        World.Press(text);
        World.Settle();
    }

    public void Dispose()
    {
        PlayFabSettings.TitleId = title;
        World.Dispose();
    }
}
