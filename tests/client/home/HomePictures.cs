/*
 * Renders the home screen and its popups and compares each with a stored picture. Every test shows
 * a view, steps the host until its animations are over and then expects the picture. Values and
 * times are fixed, because any change in them would show in the image.
 */
namespace Trailvex.Client.Tests;

/// <summary>The home screen and its popups as a player sees them.</summary>
public sealed class HomePictures : IDisposable
{
    private readonly PlayerGame game = new PlayerGame(Assets.Get<PVCHelper>("controllers/PVCHelper"), new ClientAnalyticsController()).WithContent();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("home", true)]
    [InlineData("home-quiet", false)]
    public void Home(string picture, bool hasEvent)
    {
        DataStore.Set(DataPaths.CurrentPanel, "Home");
        var home = game.Host.Show<FindRunScreenPV>();
        game.Host.Step();
        home.ShowLevel(12, 0.68f);
        // Run waits until the meter has finished its update, so that the picture shows the final
        // count.
        game.Host.Run(home.CoinsMeter.UpdateCount(2480));
        game.Host.Run(home.PulsesMeter.UpdateCount(7));
        home.ToggleEventBanner(hasEvent);
        // Details are set only for a visible banner; the quiet picture is taken without any.
        if (hasEvent) game.Host.Run(home.SetBannerDetails(MothTide(), locked: true));
        game.Host.Step(0.25f, 4);
        game.Host.ExpectPicture($"home/{picture}");
    }

    [Fact]
    public void Terms() => Popup<AgeAndTermsModalPopupPV>("terms");

    [Fact]
    public void Before_the_first_run() => Popup<PreRunTutorialPanelPV>("before-the-first-run");

    [Fact]
    public void First_page() => Popup<TapThroughPanelPV>("first-page");

    [Fact]
    public void Tutorial()
    {
        var view = game.Host.Show<TutorialPV>();
        view.Show(new(), new() { Message = "Wren sets the pace. Follow her or don't.", MessageLocation = Client.Tutorial.State.TextLocation.Bottom });
        game.Host.Step(0.25f, 4);
        game.Host.ExpectPicture("home/tutorial");
    }

    private void Popup<T>(string picture) where T : PanelViewBase, ILayout<T>, new()
    {
        var view = game.Host.Show<T>();
        game.Host.Run(view.ShowAsync(default).AsFrameTask());
        // 24 steps of 0.05 seconds carry the popup through 1.2 seconds before the picture is
        // taken.
        game.Host.Step(0.05f, 24);
        game.Host.ExpectPicture($"home/{picture}");
    }

    /// <summary>
    /// 53.5 hours are 2 days and 5.5 hours. The spare half hour keeps a label in whole hours the
    /// same while the test steps.
    /// </summary>
    private static GameEventDetail MothTide() => new()
    {
        ContentId = Assets.Get<GameEvent>("events/MothTide").Id,
        EndTimeUtc = Time.UtcNow.AddHours(53.5),
        DisappearTimeUtc = Time.UtcNow.AddHours(90),
    };
}
