/*
 * Assigns the players of a team to slots by player id. Restart creates the slots, empties them and
 * fills the local player's; after that, players are filled, updated and emptied one by one. The
 * shared state is the order of AllEntries: index 1 belongs to the local player, and the reordering
 * swaps index 0 with an index from 3 up, so the local slot stays put. Emptying an item calls back
 * into UpdateListItemAndSiblingOrdering.
 */
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Matchmaking;

/// <summary>The team's player slots, with the local player in the middle. Extra players get hidden slots until a visible one is free.</summary>
public class RunningPlayerListHandler : ListHandler
{
    public const int PLAYER_COUNT = 3;
    public const int LOCAL_PLAYER_IDX = 1;

    private static readonly ILog log = LogManager.GetLogger(nameof(RunningPlayerListHandler));

    internal PanelTypeAssetReference ProfilePanel = new(PlayerPanels.Profile);

    /// <summary>How much taller the local player's card is than the others.</summary>
    internal float OwnCardLead;

    /// <summary>
    /// Throws before SetupSlots has run, because the index is read without a check.
    /// </summary>
    public RunningPlayerListItem LocalPlayer => (RunningPlayerListItem)AllEntries[LOCAL_PLAYER_IDX];

    /// <summary>
    /// The setter reaches the slots that exist now. The initial true goes straight to the backing
    /// field without running the setter, so no slots are needed at construction.
    /// </summary>
    public bool AllowInviteAction
    {
        get;
        set
        {
            field = value;
            foreach (var slot in Slots)
                slot.AllowInviteAction = value;
        }
    } = true;

    /// <summary>A copy, because emptying a slot may reorder the entries during iteration.</summary>
    private List<RunningPlayerListItem> Slots => [.. AllEntries.Cast<RunningPlayerListItem>()];

    private List<RunningPlayerListItem> RemoteSlots => [.. Slots.Where(slot => slot != LocalPlayer)];

    /// <summary>Creates the slots. Later calls do nothing.</summary>
    public void SetupSlots()
    {
        if (AllEntries.Count > 0)
            return;
        for (var i = 0; i < PLAYER_COUNT; i++)
            AddSlot().SetChangeGear(false);
        // Assignment runs from right to left: a MinHeight of 318 and a lead of 20 set both heights
        // to 338. The early return above keeps the lead from being added twice, so OwnCardLead has
        // to be set before the first call.
        if (OwnCardLead > 0 && LocalPlayer.SceneObject.GetComponent<LayoutElement>() is { } size)
            size.PreferredHeight = size.MinHeight += OwnCardLead;
    }

    /// <summary>Empties all slots and fills the local player's. Returns the other players, for the caller to add.</summary>
    public List<BasePlayerDetail> Restart(
        IEnumerable<BasePlayerDetail>? players, RunningPlayerListItem.EmptyMode emptyMode, bool isLocalPlayerReady, bool allowGearChange)
    {
        // The slots must exist before they are emptied, and emptying after FillLocalPlayer would
        // wipe the local player again. The id filter keeps that player from being filled a second
        // time from the caller's data.
        SetupSlots();
        EmptyPlayerSlots(emptyMode);
        FillLocalPlayer(isLocalPlayerReady, allowGearChange);
        return [.. (players ?? []).Where(player => player.TitleId != PlayerController.Instance.Id)];
    }

    public RunningPlayerListItem? GetPlayerInSlot(string? titlePlayerId) => Slots.Find(slot => slot.TitleId == titlePlayerId);

    public RunningPlayerListItem? GetPlayerInSlotExcludingLocalPlayer(string? titlePlayerId) =>
        GetPlayerInSlot(titlePlayerId) is { } slot && slot != LocalPlayer ? slot : null;

    /// <summary>
    /// A party member shows its own Ready flag, while the PlayerDetail overload passes true.
    /// </summary>
    public void FillPlayerIntoAnySlot(PartyPlayerDetail detail) => FillPlayerIntoAnySlot(detail, detail.Ready, allowGearChange: false);

    public void FillPlayerIntoAnySlot(PlayerDetail detail) => FillPlayerIntoAnySlot(detail, isReady: true, allowGearChange: false);

    public void FillPlayerIntoAnySlot(BasePlayerDetail detail, bool isReady, bool allowGearChange)
    {
        // Three choices in order: the slot that already has this id, the first free remote slot, a
        // new slot. With index 0 taken, the next player goes to index 2, and a further one gets an
        // added slot.
        var slot = GetPlayerInSlot(detail.TitleId) ?? RemoteSlots.Find(free => !free.IsFilled) ?? AddSlot();
        slot.Fill(detail, isReady, allowGearChange);
        if (!ActiveRunController.Instance.IsRunning && MatchmakingController.Instance.IsMatchingWithFTUE(out _))
            slot.SceneObject.SetActive(false);
    }

    public void UpdatePlayerInSlot(PartyPlayerDetail detail) => GetPlayerInSlot(detail.TitleId)?.Fill(detail, detail.Ready, allowChangeGear: true);

    public void UpdatePlayerInSlot(PlayerDetail detail) => GetPlayerInSlot(detail.TitleId)?.Fill(detail, isReady: true, allowChangeGear: false);

    public void UpdatePlayerInSlot(BattlePlayerRoleAndLoadoutDetail detail) => GetPlayerInSlot(detail.TitleId)?.UpdateGear(detail).Forget();

    public void EmptyPlayerSlot(string? titlePlayerId, RunningPlayerListItem.EmptyMode emptyMode)
    {
        if (GetPlayerInSlot(titlePlayerId) is { } slot)
            Empty(slot, emptyMode);
    }

    public void EmptyPlayerSlots(RunningPlayerListItem.EmptyMode mode) => Slots.ForEach(slot => Empty(slot, mode));

    public void EmptyRemotePlayerSlots(RunningPlayerListItem.EmptyMode mode) => RemoteSlots.ForEach(slot => Empty(slot, mode));

    /// <summary>Sets the mode of the free slots and leaves the filled ones alone.</summary>
    public void EmptyFreeSlots(RunningPlayerListItem.EmptyMode mode) => Slots.FindAll(slot => !slot.IsFilled).ForEach(slot => slot.Empty(mode));

    public void FillLocalPlayer(bool isReady, bool allowGearChange)
    {
        var player = PlayerController.Instance;
        LocalPlayer.Fill(
            player.Id!, player.CurrentDisplayName, player.CurrentRole, player.EquippedGear, player.EquippedGearLevel,
            player.EquippedGearItem?.GetGearNftDetails(), isReady, allowGearChange).Forget();
    }

    public bool AnyPlayerInRemoteSlots() => RemoteSlots.Exists(slot => slot.IsFilled);

    public void AllowPlayerProfileView(bool allowed)
    {
        log.Info($"Allowing profile view: {allowed}");
        foreach (var slot in Slots)
            slot.ViewProfile.Interactable = allowed;
    }

    /// <summary>Moves an extra player into the first slot when that is free, and hides the slots beyond <see cref="PLAYER_COUNT"/>.</summary>
    public void UpdateListItemAndSiblingOrdering()
    {
        // With [free, local, B, X], X is found at index 3 and the swap gives [X, local, B, free].
        // The search starts at PLAYER_COUNT, so a hit is at least 3, and > 0 merely rejects the -1
        // for none. FindIndex throws on a list with fewer than three entries, so SetupSlots must
        // be done before a slot is emptied.
        if (AllEntries is [RunningPlayerListItem { IsFilled: false }, ..]
            && AllEntries.FindIndex(PLAYER_COUNT, entry => ((RunningPlayerListItem)entry).IsFilled) is var waiting and > 0)
            (AllEntries[0], AllEntries[waiting]) = (AllEntries[waiting], AllEntries[0]);

        for (var i = 0; i < AllEntries.Count; i++)
        {
            AllEntries[i].SceneObject.SetActive(i < PLAYER_COUNT);
            AllEntries[i].Transform.SiblingIndex = i;
        }
    }

    private static void Empty(RunningPlayerListItem slot, RunningPlayerListItem.EmptyMode mode)
    {
        slot.Empty(mode);
        // A slot added after AllowInviteAction was set still has its own default of true, so the
        // list's value is copied here.
        slot.AllowInviteAction = ((RunningPlayerListHandler)slot.ListHandler).AllowInviteAction;
    }

    private RunningPlayerListItem AddSlot() => (RunningPlayerListItem)CreateOrUpdateFromPool();
}
