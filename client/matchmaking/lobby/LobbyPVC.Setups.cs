using Trailvex.Client.Run;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Matchmaking;

// Sets the screen up for each kind of lobby.
public partial class LobbyPVC
{
    /// <summary>True in a first-run or forced local lobby, where readiness can't be toggled.</summary>
    private bool isLobbyBuiltForFTUE;

    public bool IsLocalPlayerReady => partyController.IsInParty ? partyController.LocalPlayer is { Ready: true } : activeRunController.IsInRun;

    /// <summary>The party's members, else the players of the match; null when the player is in neither.</summary>
    public IEnumerable<BasePlayerDetail>? GetPlayersFromContext() =>
        partyController.IsInParty ? partyController.Players
        : activeRunController.IsInRun ? activeRunController.CurrentRun!.Players.Values
        : null;

    /// <summary>Sets up the regular lobby from the current state: solo, in a party or in a match.</summary>
    public void SetupLobby()
    {
        isLobbyBuiltForFTUE = false;
        var isReady = IsLocalPlayerReady;
        var offersPlaces = !activeRunController.IsInLobby && !IsMatching;
        var matchArea = activeRunController.IsInLobby ? activeRunController.CurrentRun!.MissionAreaId : null;
        View!.SetRunHeader(string.IsNullOrEmpty(matchArea) ? missionAreasController.CurrentMissionArea : gameDataController.Get<MissionArea>(matchArea));
        View.SetInitalPlayerList(
            GetPlayersFromContext(), RunningPlayerListItem.EmptyMode.Searching, isInParty: offersPlaces, isReady, allowGearChange: offersPlaces && !isReady);
        View.AllowPlayerProfileView(offersPlaces && !isReady);
        View.OnPlayerJoinedOrLeft();
        View.SetPartyCode(partyController.IsInParty, partyController.PartyCode);
        View.SetTeamHealth(activeRunController.StartingTeamHealth);
        if (IsMatching)
            ShowMatchmaking();
        else
            View.SetFooterLayoutForParty(partyController.IsInParty, isReady);
    }

    /// <summary>Sets up the lobby of a party that the player has just joined.</summary>
    public void SetupLobbyJoining()
    {
        matchingPartyCode = null;
        SetupLobby();
    }

    /// <summary>Starts the simulated lobby of a first run, and equips the gear that its tutorial explains.</summary>
    public void SetupLobbyForFTUE(FTUEConfiguration ftueToPlay)
    {
        SetupScriptedLobby(ftueToPlay.ContentDef!.Title);
        isLobbyBuiltForFTUE = true;
        if (ftueToPlay.LocalSimConfig.RemotePlayers.Length > 0)
            LocationController.Instance.LoadMockLocationSource(mockMovement: false);
        if (gameDataController.GetAllOfType<Gear>().LastOrDefault(gear => gear.IsDefault) is { } gear)
            View!.SetTeamHealth(gear.GetGearFromLevel(1).Health);
        EquipFirstTimeGear();
        matchmakingController.SimulateLobby(ftueToPlay);
    }

    /// <summary>Starts the simulated lobby of a pace calibration or pace test.</summary>
    public void SetupLobbyForBaseline(BaselineConfiguration baselineConfiguration)
    {
        SetupScriptedLobby(baselineConfiguration.ContentDef!.Title);
        matchmakingController.SimulateLobby(baselineConfiguration);
    }

    /// <summary>Starts a simulated lobby for any mission.</summary>
    public void SetupLobbyForLocalSim(ContentDefinition contentDefinition, LocalSimConfig localSimConfig)
    {
        SetupScriptedLobby(contentDefinition.Title);
        isLobbyBuiltForFTUE = true;
        matchmakingController.SimulateLobby(contentDefinition, localSimConfig);
    }

    private void SetupScriptedLobby(string title)
    {
        (isLobbyBuiltForFTUE, matchingPartyCode) = (false, null);
        View!.SetRunHeader(title);
        View.SetInitalPlayerList(null, RunningPlayerListItem.EmptyMode.Nothing, isInParty: false, isLocalPlayerReady: true, allowGearChange: false);
        View.SetPartyCode(false, "");
        View.SetTeamHealth(playerController.EquippedGear?.GetGearFromLevel(playerController.EquippedGearLevel).Health ?? 0);
        View.SetFooterLayoutForFTUE();
    }

    /// <summary>Refills the player list when the screen reappears during a simulated lobby.</summary>
    private void RefillScriptedLobby() => View!.SetInitalPlayerList(
        GetPlayersFromContext(), RunningPlayerListItem.EmptyMode.Searching, isInParty: false, isLocalPlayerReady: true, allowGearChange: false);

    /// <summary>Equips <see cref="FirstTimeGearItem"/> and stores the previous gear, which is restored when the run ends.</summary>
    private void EquipFirstTimeGear()
    {
        if (playerController.EquippedGear == FirstTimeGearItem)
            return;
        if ((playerController.InventoryItemInstances ?? []).FirstOrDefault(instance => instance.Item == FirstTimeGearItem) is not { } owned)
        {
            log.Warn($"The player has no {FirstTimeGearItem.Name} and keeps their own gear.");
            return;
        }

        if (playerController.EquippedGear is { } worn)
            OskelPlayerPrefs.LastEquippedGear = worn.Id;
        playerController.SetEquippedGear(FirstTimeGearItem, owned, null).Forget();
    }
}
