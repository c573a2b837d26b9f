namespace Trailvex.Client.Tests;

/// <summary>The home screen with a player who has been through the first run, and a phone that lets the game know where it is.</summary>
public sealed class HomeStage : IDisposable
{
    private readonly WorldStage stage = new();
    private readonly string title = PlayFabSettings.TitleId;

    public HomeStage()
    {
        PlayFabSettings.TitleId = BootstrapperController.Instance.ProdPlayFabSharedSettings.TitleId;
        stage.Profile.PlayerExp = 300;
        Backend.Answer("UpdatePlayerSettings", new PlayerProfileSettingsDetail { BaselinePaceKmh = 8 });
        Host.Phone.Grant("android.permission.ACCESS_FINE_LOCATION", true);
        OskelPlayerPrefs.LocationConfirmation = true;
        Learn("StartHere", "FirstRun", "RunEnd");
        PlayerCustomDataController.Instance.HasSeenRegistrationPrompt = true;
        OskelPlayerPrefs.NextEmailAndPasswordRepromptTime = null;
    }

    public TestHost Host => stage.Host;
    public FakeBackend Backend => stage.Backend;
    public WorldStage World => stage;
    public FindRunScreenPVC Home { get; } = SceneObject.FindAny<FindRunScreenPVC>()!;

    public static void Learn(params string[] tutorials) =>
        TutorialController.Instance.MarkAsCompleted([.. tutorials.Select(name => Assets.Get<Tutorial>($"tutorials/{name}"))]);

    public string Sight() => stage.Sight();

    /// <summary>Brings the home screen up, and gives it time for what it shows first.</summary>
    public void Open()
    {
        stage.Push("Home");
        stage.Settle();
    }

    public void Click(string text)
    {
        Host.Click(text);
        stage.Settle();
        stage.Settle();
    }

    public void Dispose()
    {
        PlayFabSettings.TitleId = title;
        stage.Dispose();
    }
}
