/*
 * Draws the lobby and passes button presses to LobbyPVC, which decides what they do and calls the
 * setters here. The three SetFooterLayout methods write to the same buttons and status line, so
 * the last call determines what the player sees. Ready and cancel disable buttons, await the
 * controller, and draw its answer only if matchmaking hasn't taken over the footer meanwhile.
 * ShowReadiness then updates the local player's status, gear access and footer together.
 */
using System.Globalization;
using Trailvex.Client.Player;
using Trailvex.Client.UI;

namespace Trailvex.Client.Matchmaking;

/// <summary>The lobby screen: the mission, the team's slots, and the ready, cancel and exit buttons.</summary>
public partial class LobbyPV : PlayerListPV<LobbyPVC>
{
    internal Label lobbyInfo = null!;
    internal Label teamHealthValue = null!;
    internal Label runHeader = null!;
    internal Label partyCode = null!;
    internal Label ConnectedServerValue = null!;
    internal Label StartMatchButtonLabel = null!;
    internal Button exit = null!;
    internal Button ready = null!;
    internal Button cancel = null!;
    internal Button join = null!;
    internal Button copy = null!;
    internal SceneObject teamCodeContainer = null!;
    internal SceneObject stepsModeBanner = null!;
    internal Image objective1 = null!;
    internal Image objective2 = null!;
    internal Image objective3 = null!;
    internal string botsOnlyText = "START";
    internal string playerInLobbyText = "READY";

    /// <summary>
    /// The array from the latest ShowObjectives call, compared by identity so that pictures
    /// arriving late for an earlier mission are dropped.
    /// </summary>
    private SpriteAssetReference?[] shownObjectives = [];

    /// <summary>Shows the mission area's title and the pictures of its featured objectives.</summary>
    public void SetRunHeader(MissionArea? missionArea)
    {
        runHeader.Text = missionArea?.Title ?? "";
        ShowObjectives([.. missionArea?.FeaturedObjectiveReferences ?? []]);
    }

    /// <summary>
    /// The empty array hides all three pictures and invalidates loads still running for the
    /// previous area.
    /// </summary>
    public void SetRunHeader(string title)
    {
        runHeader.Text = title;
        ShowObjectives([]);
    }

    /// <summary>
    /// Also brings back the copy button after HideActions, which SetFooterLayoutForParty does not
    /// do.
    /// </summary>
    public void SetPartyCode(bool isInParty, string? code)
    {
        partyCode.SceneObject.SetActive(isInParty);
        copy.SceneObject.SetActive(isInParty);
        partyCode.Text = $"CODE: {code}";
    }

    public void SetTeamHealth(int health) => teamHealthValue.Text = health.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Changes only the text; whether the line is visible depends on the last ShowInfo call. A
    /// timer of 75 seconds reads "MISSION IN 01:15".
    /// </summary>
    public void SetLobbyInfo(LobbyStatusDetail detail) =>
        lobbyInfo.Text = string.Format(CultureInfo.InvariantCulture, @"MISSION IN {0:mm\:ss}", detail.LobbyTimer);

    public void SetLobbyInfo(LobbyEndDetail detail) => lobbyInfo.Text = "JOINING MISSION...";

    public void SetFooterLayoutForParty(bool isInParty, bool isPlayerReady)
    {
        Show(exit, true);
        Show(join, false);
        Show(ready, !isPlayerReady);
        Show(cancel, isPlayerReady);
        // Needed after matching, whose layout leaves exit disabled.
        SetInteractable(true, exit, join, ready, cancel);
        teamCodeContainer.SetActive(isInParty && !isPlayerReady);
        ShowInfo(isPlayerReady ? "TEAM GETTING READY..." : null);
    }

    public void SetFooterLayoutForMatching(bool isPartyFull)
    {
        Show(exit, true);
        exit.Interactable = false;
        HideActions();
        ShowInfo(isPartyFull ? "SEARCHING FOR MISSION..." : "SEARCHING FOR OTHER PATHROVERS...");
    }

    public void SetFooterLayoutForFTUE()
    {
        Show(exit, false);
        HideActions();
        ShowInfo("SEARCHING FOR MISSION...");
    }

    /// <summary>Returns to the initial solo state, after a connection to a match has failed.</summary>
    public void ResetViewForSolo()
    {
        SetLocalPlayerChangeGear(true);
        AllowPlayerProfileView(true);
        SetFooterLayoutForParty(false, false);
        SetEmptyPlayersToInvite();
        SetPartyCode(false, "");
        teamCodeContainer.SetActive(false);
    }

    /// <summary>
    /// Reads the slots as they are now, so callers fill or empty them first.
    /// </summary>
    public override void OnPlayerJoinedOrLeft() => StartMatchButtonLabel.Text = playersList.AnyPlayerInRemoteSlots() ? playerInLobbyText : botsOnlyText;

    public void OnToggleReadiness() => OnToggleReadinessAsync().Forget();

    public void OnCancel() => OnCancelAsync().Forget();

    public void CopyPartyCode() => controller.CopyPartyCode();

    public void OnPartyCodePressed() => controller.ShowParty();

    public void OpenManualCalibrationModal() => OpenManualCalibrationModalAsync().Forget();

    public void RefreshStepsModeBanner() => stepsModeBanner.SetActive(PlayerCustomDataController.Instance.EnableIndoorMode);

    private async FrameTask OpenManualCalibrationModalAsync()
    {
        await PaceConfigurationPopupController.Instance.ChangePaceFromLobbyAsync();
        // The popup can outlive this view, and then there is no banner left to update.
        if (this.Exists())
            RefreshStepsModeBanner();
    }

    private async FrameTask OnToggleReadinessAsync()
    {
        // Blocks a second press, and leaving, while the request runs.
        SetInteractable(false, exit, ready, cancel, join);
        try
        {
            // When isReady is true, the party argument below has no effect on the footer, because
            // the code container is hidden for a ready player anyway.
            var isReady = await controller.ToggleReadiness();
            // For the last member to get ready, matchmaking may start before the response arrives.
            if (!controller.IsMatching)
                ShowReadiness(isReady, isReady || PartyController.Instance.IsInParty);
        }
        finally
        {
            // Runs after an exception too, so the buttons don't stay locked. Exit is set apart
            // because it must stay disabled during matchmaking.
            SetInteractable(true, ready, cancel, join);
            exit.Interactable = !controller.IsMatching;
        }
    }

    private async FrameTask OnCancelAsync()
    {
        cancel.Interactable = false;
        try
        {
            var (isReady, isInParty) = await controller.Cancel();
            // Matchmaking may have started during the await, and its footer must not be
            // overwritten.
            if (controller.IsMatching)
                return;

            ShowReadiness(isReady, isInParty);
            if (!isInParty)
                SetEmptyPlayersToInvite();
        }
        finally
        {
            cancel.Interactable = true;
        }
    }

    /// <summary>
    /// Only the not-ready case touches gear and profiles, because the controller's ToggleReadiness
    /// has already locked them before its request.
    /// </summary>
    internal void ShowReadiness(bool isReady, bool isInParty)
    {
        playersList.LocalPlayer.ChangeReadyStatus(isReady);
        if (!isReady)
        {
            SetLocalPlayerChangeGear(true);
            AllowPlayerProfileView(true);
        }
        SetFooterLayoutForParty(isInParty, isReady);
    }

    private void HideActions()
    {
        Show(join, false);
        Show(ready, false);
        Show(cancel, false);
        Show(copy, false);
        teamCodeContainer.SetActive(false);
    }

    private void ShowInfo(string? text)
    {
        lobbyInfo.SceneObject.SetActive(text != null);
        if (text != null)
            lobbyInfo.Text = text;
    }

    private void ShowObjectives(SpriteAssetReference?[] references)
    {
        // Set before the loads start, so that a callback running during the loop already finds its
        // own array here.
        shownObjectives = references;
        Image[] images = [objective1, objective2, objective3];
        for (var i = 0; i < images.Length; i++)
        {
            // With two references of which the second has a blank AssetId, only the first picture
            // shows; the other two get null and are hidden. References after the third are
            // ignored.
            var (image, reference) = (images[i], i < references.Length && !string.IsNullOrWhiteSpace(references[i]?.AssetId) ? references[i] : null);
            image.SceneObject.SetActive(reference != null);
            // Clears the previous mission's picture, which would otherwise reappear until the new
            // one has loaded.
            image.Sprite = null;
            reference?.LoadAndThen(sprite =>
            {
                if (shownObjectives == references && image.Exists())
                    image.Sprite = sprite;
            });
        }
    }

    private static void Show(Button button, bool visible) => button.SceneObject.SetActive(visible);

    private static void SetInteractable(bool interactable, params Button[] buttons)
    {
        foreach (var button in buttons)
            button.Interactable = interactable;
    }
}
