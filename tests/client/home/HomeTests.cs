/*
 * Opens the home screen as a returning player and follows it until it is ready for use. The
 * backend's events are set before the screen opens, since it asks for them while opening.
 */
namespace Trailvex.Client.Tests;

public sealed class HomeTests : IDisposable
{
    private readonly HomeStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void It_shows_the_player_and_the_event_and_is_ready_when_its_popups_are_done()
    {
        stage.Backend.Answer("GetGameEvents", new GetGameEventsResponse
        {
            GameEvents = [Event("WheelWeek", endsIn: 5), Event("LightsAlongTheRoad", endsIn: 5)],
        });
        stage.Open();

        Assert.Equal([], stage.World.Errors);
        Assert.Contains("EVENT ONGOING\n5h", stage.Host.Texts());
        Assert.Equal("Home CrossPromoPrompt", stage.Sight());
        // The screen isn't ready while a popup lies over it; closing the prompt is what makes it
        // so.
        Assert.False(stage.Home.ReadyForAction);

        stage.Click("Not now");
        Assert.Equal("Home", stage.Sight());
        Assert.True(stage.Home.ReadyForAction);
        Assert.Equal(-1, DataStore.Get<int>(DataPaths.daily_ClaimableDailyRewardsCount));
        Assert.Empty(stage.World.Errors);
    }

    /// <summary>
    /// The extra 0.1 hours are 6 minutes, without which the label would drop from 5h to 4h as soon
    /// as some time passes.
    /// </summary>
    private static GameEventDetail Event(string name, double endsIn) => new()
    {
        ContextId = name,
        ContentId = Assets.Get<GameEvent>($"events/{name}").Id,
        EndTimeUtc = Time.UtcNow.AddHours(endsIn + 0.1),
        DisappearTimeUtc = Time.UtcNow.AddHours(endsIn + 48),
    };
}
