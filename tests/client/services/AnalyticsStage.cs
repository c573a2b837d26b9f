/*
 * Sets up analytics for tests and lets them steer the backend's answers. The constructor installs
 * the controller and its service, registers the upload answer, loads the controller and logs in
 * "ada", in that order. Tests then queue events, let time pass with Play, and read Attempts for
 * what was sent and Arrived for what was accepted.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Services;

namespace Trailvex.Client.Tests;

/// <summary>The analytics controller from content, with a logged-in player and a backend that records each upload attempt.</summary>
public sealed class AnalyticsStage : IDisposable
{
    private readonly TestGame game = new();

    public AnalyticsStage()
    {
        Analytics = PlayerGame.Authored<ClientAnalyticsController>();
        Host.Run(GameMaster.Instance.Take([Analytics, new ClientAnalyticsService()]));
        game.Backend.Answer<WriteEventsRequest>("WriteTelemetryEvents", request =>
        {
            // The attempt is recorded before the refusal is looked at, so failed uploads count as
            // well.
            Attempts.Add((Time.UtcNow, request.Events!));
            if (Refusal != null)
                return Refusal;
            Arrived.AddRange(request.Events!.Select(contents => contents.Name!));
            return new WriteEventsResponse();
        });
        Host.Run(Analytics.LoadAndListenToStacks(new()));
        LogIn("ada");
    }

    public TestHost Host => game.Host;
    public FakeBackend Backend => game.Backend;
    public ClientAnalyticsController Analytics { get; }
    /// <summary>
    /// Property initializers run before the constructor's body, so the log is already listening
    /// during loading and the first login.
    /// </summary>
    public EngineLogTail Log { get; } = new();
    public List<(DateTimeOffset Time, List<EventContents> Batch)> Attempts { get; } = [];

    /// <summary>The names of the events that the backend has accepted.</summary>
    public List<string> Arrived { get; } = [];

    /// <summary>While set, every upload fails with this error.</summary>
    public PlayFabError? Refusal { get; set; }

    public void LogIn(string player)
    {
        // The cache file's name carries the player's id, so session and data store must hold the
        // new player before the cache is initialized.
        BackendClient.Session = new(player);
        GameSession.Begin();
        DataStore.Set(AuthenticationManagementController.DataStoreTitlePlayerIdPath, player);
        Analytics.InitializeClientSampleFileCache();
    }

    public void Queue(params IEnumerable<string> names)
    {
        foreach (var name in names)
            Analytics.LogEvent(name, () => []);
    }

    public void Play(int seconds)
    {
        // A step stands for a quarter of a second, so 60 seconds take 240 frames. The controller
        // is updated by hand after each step.
        for (var frame = 0; frame < seconds * 4; frame++)
        {
            Host.Step();
            Analytics.Update();
        }
    }

    public void Dispose()
    {
        Log.Dispose();
        game.Dispose();
    }
}
