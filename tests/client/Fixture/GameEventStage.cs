namespace Trailvex.Client.Tests;

/// <summary>A game whose backend knows the live events that the test lets it know.</summary>
public sealed class GameEventStage : IDisposable
{
    public const string Feather = "feather";

    private readonly TestContent content;

    public GameEventStage()
    {
        Event = Game.Host.Run(Reference.LoadCached());
        content = new(Event);
    }

    public TestGame Game { get; } = new(new EventsController(), new EventsService(), new ThisClientEternalPlayerContext());

    public GameEventGameDataAssetReference Reference { get; } = new("events/KitRoomCalendar");
    public GameEvent Event { get; }
    public DateTimeOffset Now { get; } = Time.UtcNow;

    /// <summary>Lets the game fetch these records: the player's event by its own name, which ends so many hours from now.</summary>
    public void Fetch(params IEnumerable<(string Name, int Hours)> records)
    {
        Game.Backend.Answer("GetGameEvents", new GetGameEventsResponse { GameEvents = [.. records.Select(record => RecordOf(record.Name, record.Hours))] });
        Game.Host.Run(EventsController.Instance.GetGameEvents(ignoreCache: true));
    }

    public GameEventDetail RecordOf(string name, int hours, int score = 0) => new()
    {
        ContextId = name,
        ContentId = Event.Id,
        Score = score,
        EndTimeUtc = Now.AddHours(hours),
        DisappearTimeUtc = Now.AddDays(9),
        Tasks = [new() { ContextId = Feather, Points = score }],
    };

    public void Dispose()
    {
        Game.Dispose();
        content.Dispose();
    }
}
