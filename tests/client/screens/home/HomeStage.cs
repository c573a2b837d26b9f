using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Screens;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

/// <summary>The home screen of a player who has been through the first run, with a phone that lets the game know where it is.</summary>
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
        // Static, so it outlives the game of an earlier test that registered.
        AuthenticationManagementController.Instance.ResetPlayerHasSeenEmailVerificationPrompt();
    }

    public WorldStage World { get; } = new();
    public TestHost Host => World.Host;
    public FakeBackend Backend => World.Backend;
    public FindRunScreenPVC Home { get; } = SceneObject.FindAny<FindRunScreenPVC>()!;

    /// <summary>What lies in front of the player, the lowest first.</summary>
    public string Sight => World.Sight();

    /// <summary>Brings the home screen up, and gives it time for what it shows first.</summary>
    public void Open()
    {
        World.Push("Home");
        World.Settle();
    }

    /// <summary>Presses a button, and gives the game time for what it leads to.</summary>
    public void Click(string text)
    {
        Host.Click(text);
        World.Settle();
        World.Settle();
    }

    public void Dispose()
    {
        PlayFabSettings.TitleId = title;
        World.Dispose();
    }
}
