/*
 * Switches between two navigation bars as the lobby flow flag in the data store changes, listening
 * only while enabled. Requests just record the wanted bar through Ask, and LateUpdate then shows
 * one and hides the other. ShowLobbyBar followed by ShowDefaultBar in one frame thus ends with the
 * default bar alone.
 */
using Trailvex.Client.Datastore;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Shows the lobby's navigation bar during the lobby flow, and the default bar otherwise.</summary>
public class LobbySensitiveNavBarVB : Component
{
    internal SceneObject lobbyBar = null!;
    internal SceneObject defaultBar = null!;

    private EBarDisplay currentDisplay;
    private EBarDisplay desiredDisplay;
    private bool running;

    public void IsInLobbyFlowHandler(bool cameFromLobby) => Ask(cameFromLobby ? EBarDisplay.Lobby : EBarDisplay.Default);
    public void ShowLobbyBar() => Ask(EBarDisplay.Lobby);
    public void ShowDefaultBar() => Ask(EBarDisplay.Default);

    protected override void OnEnable() => DataStore.AddListener<bool>(DataPaths.IsInLobbyFlow, IsInLobbyFlowHandler, true);
    protected override void OnDisable() => DataStore.RemoveListener<bool>(DataPaths.IsInLobbyFlow, IsInLobbyFlowHandler);

    /// <summary>Applies the last bar requested in this frame.</summary>
    protected override void LateUpdate()
    {
        // A request for the bar already shown leaves running set, which changes nothing until a
        // different bar is asked for.
        if (!running || currentDisplay == desiredDisplay)
            return;
        (running, currentDisplay) = (false, desiredDisplay);
        lobbyBar.SetActive(currentDisplay == EBarDisplay.Lobby);
        defaultBar.SetActive(currentDisplay == EBarDisplay.Default);
    }

    private void Ask(EBarDisplay display) => (desiredDisplay, running) = (display, true);

    public enum EBarDisplay
    {
        /// <summary>
        /// Both display fields start at this value, so the first request differs from
        /// currentDisplay and is applied.
        /// </summary>
        None = 0,
        Default = 1,
        Lobby = 2,
    }
}
