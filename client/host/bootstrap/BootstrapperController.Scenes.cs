/*
 * Supplies the operations that initialize the controllers, load the world scene, build its panels
 * and switch to it, and brings the game back to the boot screen. Both ways share PerformSceneLoad,
 * which holds a loaded scene back until subscribers have prepared for it. The field world links
 * them: LoadWorld fills it, and the next LoadWorld or RestartAsync takes it over to unload that
 * scene. RestartAsync cancels the running bootstrap and ends the session before it disposes the
 * controllers, and IsRestarting keeps a new bootstrap from starting until it has finished.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Host;

// The controller's own bootstrap operations, which load scenes, and the restart.
public partial class BootstrapperController
{
    /// <summary>The world scene, from the beginning of its load to its end.</summary>
    private SceneLoad? world;

    /// <summary>True while the game returns to the boot screen. No bootstrap can start meanwhile.</summary>
    public bool IsRestarting { get; private set; }

    public List<BootstrappingOperation> CreateOperations()
    {
        // Taken now and not inside the lambdas: they run later, when running may already belong to
        // another bootstrap.
        var token = running.Token;
        return
        [
            new(BootstrappingOperationPhase.Initalizers, InitalizeControllers, nameof(InitalizeControllers), 1, false),
            new(BootstrappingOperationPhase.SceneLoad, () => LoadWorld(token), nameof(PerformSceneLoad), 1, false),
            new(BootstrappingOperationPhase.ScenePreperation, () => PrepareWorldUI(token), nameof(PrepareWorldUI), 1, false),
            new(BootstrappingOperationPhase.SceneSwitch, () => ActivateSceneAndUnload(WorldScene, BootScene), nameof(ActivateSceneAndUnload), 1, false),
        ];
    }

    /// <summary>Returns the game to the boot screen without waiting. Ignored while a restart is in progress.</summary>
    public void Restart()
    {
        if (IsRestarting)
            log.Info("A restart is under way already.");
        else
            RestartAsync().Forget();
    }

    private static FrameTask InitalizeControllers()
    {
        foreach (var controller in GameMaster.Instance.InitializableControllers)
            controller.Initialize();
        log.Info("Initialized controllers");
        return FrameTask.CompletedTask;
    }

    /// <summary>Makes a loaded scene the active one and unloads another.</summary>
    private static FrameTask ActivateSceneAndUnload(string sceneName, string sceneToUnload)
    {
        // The new scene becomes active first, so the scene being unloaded is no longer the active
        // one.
        Scenes.SetActive(sceneName);
        return Scenes.UnloadAsync(sceneToUnload);
    }

    private async FrameTask LoadWorld(CancellationToken token)
    {
        // An earlier bootstrap that failed after this step has left its world scene loaded.
        if (world is { } left)
        {
            // Cleared before the wait, so that a restart in between, or a later try after a failed
            // unload, does not unload the same scene again.
            world = null;
            await Scenes.UnloadAsync(left);
        }

        world = Scenes.LoadAsync(WorldScene, activate: false);
        await PerformSceneLoad(world, token);
    }

    private async FrameTask PerformSceneLoad(SceneLoad load, CancellationToken token)
    {
        // The load was started with activate: false, so this waits for 0.9 and not for the end.
        // PrepareForSceneSwitch is raised in that gap, while the scene is still held back; IsDone
        // is awaited only after activation is allowed.
        await FrameTask.WaitUntil(() => load.Progress >= 0.9f, token);
        PrepareForSceneSwitch?.Invoke();
        load.AllowActivation = true;
        await FrameTask.WaitUntil(() => load.IsDone, token);
    }

    private async FrameTask PrepareWorldUI(CancellationToken token)
    {
        log.Debug("Spawning panel controllers");
        var template = await panelController.LoadCached();
        // LoadCached takes no token, so a cancellation during it is noticed only here. The checks
        // after the later waits have the same reason.
        token.ThrowIfCancellationRequested();
        var canvas = SceneObject.FindByTag(WorldCanvasTag) ?? throw new InvalidOperationException($"No object is tagged {WorldCanvasTag}.");
        var controllers = SceneObject.Instantiate(template, canvas.Transform).SceneObject;
        log.Debug("Spawned panel controllers");

        log.Debug("Finding all PVCs in the scene");
        IPanelViewController[] panels =
            [.. controllers.GetComponentsInChildren<IPanelViewController>().Where(panel => panel.ControllerCreationTime == RegisterEvent.UIManager)];
        log.Debug($"Starting to initalize {panels.Length} PVCs");
        await FrameTask.WhenAll(panels.Select(panel => panel.Initalize()));
        token.ThrowIfCancellationRequested();
        log.Debug("Initalized all PVCs");

        log.Debug("Finding all registerers in the scene");
        // Inactive objects are searched too, so that a registerer on a hidden object is not
        // missed. Of those found, only the ones set to the UIManager event are registered here.
        var registerers = SceneObject.FindAll<PanelViewControllerRegisterer>(includeInactive: true);
        log.Debug($"Found {registerers.Count} registerers");
        PanelViewControllerRegisterer[] due = [.. registerers.Where(registerer => registerer.RegsiterOnEvent == RegisterEvent.UIManager)];
        log.Debug($"Starting to register {due.Length} PVCs");
        await FrameTask.WhenAll(due.Select(registerer => registerer.RegisterAsync()));
        token.ThrowIfCancellationRequested();
        log.Debug("Registered PVCs");

        log.Debug("Pushing first panel to main stack");
        // Comes last, so the first panel is shown only once the panels above are initialized and
        // registered.
        await PVCHelper.Instance.PushMain(await findRunPanel.LoadCached());
        log.Debug("Pushed first panel to main stack");
    }

    private async FrameTask RestartAsync()
    {
        // Set before the first await, so that a second Restart or a BootstrapAsync called
        // meanwhile turns back.
        IsRestarting = true;
        try
        {
            log.Info("Restarting...");
            // Cancelled before the teardown, so that errors it causes in a running bootstrap count
            // as a cancellation and raise no BootstrappingFailure.
            running.Cancel();
            GameSession.End();
            await DisposeControllers();
            log.Info("Disposed all controllers");
            await GameMaster.Instance.SetupControllers();
            log.Info("Stopping all audio.");
            WWiseHelper.PostEventWithoutCallback(StopAll);
            log.Info("Resetup all controllers");

            log.Info("Loading Bootstrapper scene");
            // The old world is remembered here but unloaded last, once the boot scene is active.
            // Clearing the field keeps the next LoadWorld from unloading it a second time.
            var (oldWorld, isBootSceneThere) = (world, Scenes.IsLoaded(BootScene));
            world = null;
            var boot = Scenes.LoadAsync(BootScene, activate: false);
            if (isBootSceneThere)
                await Scenes.UnloadAsync(BootScene); // its panels leave their places to the new ones
            // The token of running is already cancelled and would stop this load; a restart always
            // runs to its end or fails.
            await PerformSceneLoad(boot, CancellationToken.None);
            Scenes.SetActive(BootScene);
            if (oldWorld != null)
                await Scenes.UnloadAsync(oldWorld);
            log.Info("Load completed");
            log.Info("Restart completed");
        }
        catch (Exception e)
        {
            log.Error("Failed to restart the app, quitting...", e);
            // A restart that fails halfway may leave controllers disposed and scenes missing, so
            // the game does not go on.
            Device.App.Quit();
        }
        finally
        {
            IsRestarting = false;
        }
    }
}
