using Trailvex.Client.Player;
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

// The two tutorials of the map, each shown once.
public partial class PathroverMapMainView
{
    internal PanelPusher tutorialPanel1 = null!;
    internal PanelPusher tutorialPanel2 = null!;

    /// <summary>A map tutorial panel is open. Its <see cref="MapTutorialHelper"/> clears this when it goes.</summary>
    public bool awaitingTutorial { get; set; }

    /// <summary>Shows one at most: first the basic one, on a later call the one about pulses, once the player has a pulse.</summary>
    public async FrameTask ShowMapTutorialsIfNeeded()
    {
        if (awaitingTutorial)
            return;
        var (userData, player) = (PlayerCustomDataController.Instance, PlayerController.Instance);
        if (!userData.MapBasicTutorialSeen)
            await ShowTutorial(tutorialPanel1, () => userData.MapBasicTutorialSeen = true);
        else if (!userData.MapPulsesTutorialSeen && player.GetItemQuantityInInventory(await player.PulseItem.LoadCached()) > 0)
            await ShowTutorial(tutorialPanel2, () => userData.MapPulsesTutorialSeen = true);
    }

    private async FrameTask ShowTutorial(PanelPusher tutorial, Action markAsSeen)
    {
        await FrameTask.NextFrame(DestroyToken);
        mapRoot.SceneObject.SetActive(false);
        try
        {
            markAsSeen();
            await tutorial.PushAsync();
            awaitingTutorial = SceneObject.FindAny<MapTutorialHelper>() != null; // a panel that didn't come up would never clear it
            await FrameTask.WaitUntil(() => !awaitingTutorial, DestroyToken);
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            log.Error("A map tutorial could not be shown.", e);
        }
        finally
        {
            mapRoot.SceneObject.SetActive(true);
        }
    }
}
