/*
 * Follows the choice between finding a pace on a run and setting it by hand, up to the screen the
 * player ends on. The constructor opens home and dismisses its first prompt, so that the
 * calibration modal is the only one to answer.
 */
using Trailvex.Client.Datastore;
using static Trailvex.Client.Missions.MissionAreasListHandler;

namespace Trailvex.Client.Tests;

/// <summary>The pace calibration flows that start on the home screen.</summary>
public sealed class CalibrationTests : IDisposable
{
    private readonly HomeStage stage = new();

    public CalibrationTests()
    {
        // Echoes the pace from the request, as a service that stored it would.
        stage.Backend.Answer<UpdatePlayerProfileSettingsRequest>(
            "UpdatePlayerSettings", request => new PlayerProfileSettingsDetail { BaselinePaceKmh = request.BaselinePaceKmh ?? 0 });
        stage.Open();
        stage.Click("Not now");
    }

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// The buttons are pressed in the order listed. Choosing to set the pace by hand counts as a
    /// choice even when the player then declines, but nothing is stored.
    /// </summary>
    [Theory]
    [InlineData("Cancel", false, ESpecializedLobbyState.None, 0)]
    [InlineData("Find it on a run", true, ESpecializedLobbyState.FTUEPaceCalibration, 0)]
    [InlineData("Set it by hand, Not now", true, ESpecializedLobbyState.None, 0)]
    [InlineData("Set it by hand, Set pace", true, ESpecializedLobbyState.None, 1)]
    [InlineData("Set it by hand, Set and try it", true, ESpecializedLobbyState.FTUEPaceTesting, 1)]
    public void A_pace_can_be_run_typed_or_left_alone(string buttons, bool hasChosen, ESpecializedLobbyState lobby, int stored)
    {
        // Record the last value other than None: the lobby clears the path after reading it.
        var asked = ESpecializedLobbyState.None;
        DataStore.AddListener<ESpecializedLobbyState>(
            DataPaths.specializedLobbyPath,
            state => asked = state == ESpecializedLobbyState.None ? asked : state,
            init: false);
        var choosing = stage.Home.OpenChooseBaselineCalibrationModal();
        stage.World.Settle();
        foreach (var button in buttons.Split(", "))
            stage.Click(button);

        // The tuple is evaluated from left to right, so the flow has ended before the lobby state
        // and the count are read.
        Assert.Equal((hasChosen, lobby, stored), (stage.Host.Run(choosing), asked, stage.Backend.CountOf("UpdatePlayerSettings")));
        Assert.StartsWith(lobby == ESpecializedLobbyState.None ? "Home" : "Lobby", stage.Sight);
    }
}
