/*
 * Opens screens directly by their panel, waits for a known text and presses the given buttons in
 * order. The views found before and after must be the same, the event system must still be there
 * and the log must hold no errors. Open chooses the way in that a panel needs, since some want a
 * result type, some data beforehand, and one is opened by the boot screen's own controller.
 */
using Trailvex.Client.Map;
using Trailvex.Client.Missions;
using Trailvex.Client.Screens;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Game.Tests;

/// <summary>The screens that nothing in the game opens, so that no test which plays it would notice one breaking.</summary>
public sealed class UnreachedScreenTests : IDisposable
{
    private readonly PlayedGame game = new();

    private static PVCHelper Panels => PVCHelper.Instance;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(MapPanels.MapLore, "The old road", "Close")]
    [InlineData(IndoorFeedbackPanels.LeaveIndoorFeedback, "How was it indoors?", "Write to us")]
    [InlineData(QuestPanels.QuestReward, "You have", "Next")]
    [InlineData(TutorialPanels.TapStory, "One quiet winter", "Go on", "Go on", "That's me", "I'm ready")]
    [InlineData(TutorialPanels.IntroReady, "Ready for a run?", "I'm ready")]
    [InlineData(TutorialPanels.IntroReady2, "No hurry", "All right, let's go")]
    [InlineData(ErrorPanels.AddressablesPopup, "Before you run", "Go ahead")]
    public void A_screen_opens_and_its_buttons_close_it(string panel, string text, params string[] buttons)
    {
        // This popup is opened through BootstrapperPVC, so its case stops at the login screen
        // instead of entering the game.
        var isBeforeLogin = panel == ErrorPanels.AddressablesPopup;
        if (isBeforeLogin)
        {
            Scenes.LoadAsync(BootScene.Name);
            game.Host.StepUntil(() => game.Sees("New User"));
        }
        else
        {
            game.Enter();
            game.SkipFirstRun();
        }
        // Starts before the panel opens, so errors while opening count as well as those while
        // closing.
        using var log = new EngineLogTail();
        var before = Views();

        // Not awaited, because a modal's result comes from the buttons that are pressed below.
        Open(panel).Forget();
        game.WaitFor(text);
        Assert.Contains(Path.GetFileName(panel), Views());
        foreach (var button in buttons)
            game.Press(button);
        game.Play(2);

        // Compares names, order and number, so a view left behind fails just like one that was
        // closed by mistake.
        Assert.Equal(before, Views());
        Assert.NotNull(EventSystem.Current);
        Assert.Empty(log.Errors);
    }

    private static string[] Views() => [.. SceneObject.FindAll<PanelViewBase>().Select(view => view.TemplateName())];

    private static async FrameTask Open(string panel)
    {
        PanelTypeAssetReference reference = new(panel);
        switch (panel)
        {
            case MapPanels.MapLore:
                await Panels.PushMainModal<MapLoreP0ModalPVC, MapLoreP0ModalPV, MapLoreP0ModalPVC.EMapLoreP0ModalResult>(reference);
                break;
            case QuestPanels.QuestReward:
                var coins = new VirtualCurrencyValue(Assets.Get<VirtualCurrency>("currencies/Coins"));
                // The rewards are handed over before the push, so the panel has 5 Coins to show
                // when it opens.
                SceneObject.FindAny<QuestRewardPVC>()!.RewardsToDisplay = new([new VirtualCurrencyReward { Quantity = new IntValue(5), Currency = coins }]);
                await Panels.PushMain(reference);
                break;
            case ErrorPanels.AddressablesPopup:
                await SceneObject.FindAny<BootstrapperPVC>()!.ViewWillWaitForAddressablesPopup();
                break;
            default:
                await Panels.PushCritical(reference);
                break;
        }
    }
}
