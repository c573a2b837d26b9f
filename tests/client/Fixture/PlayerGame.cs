/*
 * Builds a game around three player controllers read from their JSON files, links them to each
 * other and has GameMaster take them along with new services and the test's own assets. A test may
 * then call LogIn, which scripts the backend's answer and runs the device login, or WithContent,
 * which loads the game data. Dispose also clears the static login.
 */
namespace Trailvex.Client.Tests;

/// <summary>A game with the player's controllers as they are authored, and a backend of the test's own.</summary>
public sealed class PlayerGame : IDisposable
{
    private readonly TestGame game = new();

    public PlayerGame(params IEnumerable<Asset> others)
    {
        UserData = Authored<PlayerCustomDataController>();
        Session = Authored<AuthenticationManagementController>();
        // Linked by hand, so that the controllers refer to the same instances that GameMaster
        // takes below.
        Session.CustomDataController = UserData;
        Player = Authored<PlayerController>();
        Player.AuthController = Session;
        Asset[] own =
        [
            UserData, Session, Player, Context,
            new PlayerService(), new PlayerCustomDataService(), new AuthenticationManagementService(),
            new ActiveRunController(), new PartyController(), new TutorialController(),
        ];
        // The test's own assets come after the standard ones.
        Host.Run(GameMaster.Instance.Take(own.Concat(others)));
    }

    public TestHost Host => game.Host;
    public FakeBackend Backend => game.Backend;
    public PlayerCustomDataController UserData { get; }
    public AuthenticationManagementController Session { get; }
    public PlayerController Player { get; }
    public ThisClientEternalPlayerContext Context { get; } = new();

    /// <summary>What a login gives.</summary>
    public static LoginResult Account(string player, string? displayName = "Ada", string? email = null, string? device = null) => new()
    {
        PlayFabId = player + "'s account",
        SessionTicket = player + "'s ticket",
        EntityToken = new() { Entity = new() { Id = player }, EntityToken = player + "'s token" },
        InfoResultPayload = new()
        {
            AccountInfo = new()
            {
                PrivateInfo = email == null ? null : new() { Email = email },
                AndroidDeviceInfo = device == null ? null : new() { AndroidDeviceId = device },
            },
            PlayerProfile = new() { DisplayName = displayName },
        },
    };

    /// <summary>Logs a player in who has a name and this device.</summary>
    public void LogIn(string player = "ada", string? email = null)
    {
        // The answer has to be in place before the login runs, since FakeBackend returns an error
        // for a name it has no answer for. For "ada" the account id is "ada's account" and the
        // entity id plain "ada".
        Backend.Answer("LoginWithAndroidDeviceID", Account(player, email: email, device: Device.Phone.Id));
        Host.Run(Session.LoginWithDeviceId());
    }

    /// <summary>Loads all of the game's content.</summary>
    public PlayerGame WithContent()
    {
        var content = new GameDataController();
        content.Initialize();
        Host.Run(GameMaster.Instance.Take([content]));
        // Steps the host until loading has ended, as the caller expects the content to be there on
        // return. Without a running task the loop ends at once.
        while (content.LoadGameDataOperation.RunningTask is { IsCompleted: false })
            Host.Step(0);
        return this;
    }

    public void Dispose()
    {
        // Static, so it would otherwise carry over into the next test.
        AuthenticationManagementController.Login = null;
        game.Dispose();
    }

    /// <summary>
    /// The type's name picks the file: PlayerController is read from
    /// controllers/PlayerController.json in the content folder, so Assets.Store must be set first.
    /// </summary>
    private static T Authored<T>() where T : Asset => Assets.Read<T>(File.ReadAllText(Path.Combine(Assets.Store.Folder, "controllers", typeof(T).Name + ".json")));
}
