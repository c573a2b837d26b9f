/*
 * Shows one place in the team list and reacts to clicks on it. Fill and Empty switch the slot
 * between its two states, so a part that one of them hides usually has to be shown by the other.
 * ShowGear writes the role, health and level at once and the portrait later, guarded by
 * portraitVersion. Empty ends by letting the list reorder its entries. Invite clicks go through
 * the list as well, which blocks the invite buttons of its slots together while the panel is
 * pushed.
 */
using System.Globalization;
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Matchmaking;

/// <summary>One slot of a team: a player's card, or an invite button or search spinner while it is free.</summary>
public partial class RunningPlayerListItem : ListItem
{
    private const string BotIdStart = "NPC";

    private static readonly ILog log = LogManager.GetLogger(nameof(RunningPlayerListItem));

    internal new Label Name = null!;
    internal Label Playstyle = null!;
    internal Label InviteStatus = null!;
    internal Label GearHealthValue = null!;
    internal Label Level = null!;
    internal Image Portrait = null!;
    internal Image ReadyStatusBackground = null!;
    internal RectTransform SearchingWheel = null!;
    internal SceneObject LevelContainer = null!;
    internal SceneObject BorderBackground = null!;
    internal SceneObject GearHealthContainer = null!;
    internal Button Invite = null!;
    internal Button ChangeGear = null!;
    internal Button ViewProfile = null!;
    internal Image? RoleIcon;
    internal Image? PortraitGround;

    /// <summary>The card's border. Its colour marks ready players and the local player.</summary>
    internal Shape? Frame;
    internal PanelPusher PartyInvitePanelPusher = null!;
    internal PanelTypeAssetReference inventoryPanelRef = new(PlayerPanels.Inventory);

    private PanelTypeAssetReference? profilePanelType;
    private int portraitVersion;

    public bool IsFilled { get; private set; }

    /// <summary>The player's id; empty when the slot is free.</summary>
    public string? TitleId { get; private set; }

    public override string Id => IsFilled ? TitleId! : null!;

    /// <summary>
    /// The initial true goes to the backing field without running the setter, which matters because
    /// Invite is still null at that time.
    /// </summary>
    public bool AllowInviteAction
    {
        get;
        set
        {
            field = value;
            Invite.Interactable = value;
        }
    } = true;

    /// <summary>Shows a player. The portrait loads in the background.</summary>
    public void Fill(BasePlayerDetail player, bool isReady, bool allowChangeGear) => Fill(
        player.TitleId!, player.DisplayName, player.Role2, player.Gear, player.GearLevel, player.GearNftDetails, isReady, allowChangeGear).Forget();

    /// <summary>Shows a player. Completes when the portrait has loaded.</summary>
    public virtual async FrameTask Fill(
        string id, string? name, Role? role, Gear? gear, int level, GearNftDetails? gearNft, bool isReady, bool allowChangeGear)
    {
        IsFilled = true;
        // Must come before ChangeReadyStatus, which compares TitleId with the local player's id to
        // choose the border colour.
        TitleId = id;
        Name.Text = Label.Escape(name ?? "");
        InviteStatus.Text = "";
        SearchingWheel.SceneObject.SetActive(false);
        Invite.SceneObject.SetActive(false);
        LevelContainer.SetActive(true);
        BorderBackground.SetActive(true);
        GearHealthContainer.SetActive(true);
        Portrait.SceneObject.SetActive(true);
        ChangeReadyStatus(isReady);
        SetChangeGear(allowChangeGear);
        profilePanelType = (ListHandler as RunningPlayerListHandler)?.ProfilePanel;
        ViewProfile.Interactable = true;
        // Comes last because it may wait for the portrait. The lines above have run by the time
        // the call returns, so a caller that fills several slots without awaiting finds this one
        // taken. Levels below 1 count as 1 here.
        await ShowGear(role, gear, Math.Max(1, level), gearNft);
    }

    public virtual void Empty(EmptyMode displayMode)
    {
        // Set before the list reorders at the end, since the ordering reads IsFilled to find a
        // free first slot.
        IsFilled = false;
        TitleId = "";
        portraitVersion++;
        Name.Text = Level.Text = "";
        Portrait.SceneObject.SetActive(false);
        ChangeReadyStatus(false);
        Invite.SceneObject.SetActive(displayMode == EmptyMode.Invite);
        SearchingWheel.SceneObject.SetActive(displayMode == EmptyMode.Searching);
        LevelContainer.SetActive(false);
        BorderBackground.SetActive(false);
        GearHealthContainer.SetActive(false);
        ViewProfile.Interactable = false;
        InviteStatus.Text = displayMode switch { EmptyMode.Invite => "INVITE", EmptyMode.Searching => "SEARCHING...", _ => "" };
        InviteStatus.SceneObject.SetActive(displayMode != EmptyMode.Nothing);
        (ListHandler as RunningPlayerListHandler)?.UpdateListItemAndSiblingOrdering();
    }

    /// <summary>Shows the player's new role and gear.</summary>
    public async FrameTask UpdateGear(BattlePlayerRoleAndLoadoutDetail detail)
    {
        if (!IsFilled || detail.TitleId != TitleId)
        {
            log.Warn("Trying to update players gear on slot, but there id doesn't match the slot you are trying to update!");
            return;
        }

        await ShowGear(detail.Role, detail.Gear, detail.GearLevel, detail.GearNftDetails);
    }

    public void ChangeReadyStatus(bool ready)
    {
        ReadyStatusBackground.SceneObject.SetActive(ready);
        // Ready wins over the local player's colour: the local slot is Sun until ready and then
        // Mint, and any other unready slot is Card.
        if (Frame != null)
            Frame.Style = Frame.Style with { Border = ready ? Palette.Mint : TitleId == PlayerController.Instance.Id ? Palette.Sun : Palette.Card };
    }

    public void SetChangeGear(bool state) => ChangeGear.SceneObject.SetActive(state);

    public void OpenGearInventory()
    {
        // Stored before the push, so that the tab is already chosen when the inventory opens.
        DataStore.Set(DataPaths.InventoryActiveTab, "gear");
        PVCHelper.Instance.PushMain(inventoryPanelRef).Forget();
    }

    public void OnClickProfile() => OnClickProfileAsync().Forget();

    public void OnClickInvite() => OnClickInviteAsync().Forget();

    /// <summary>A portrait that loads after the slot has been emptied or refilled is dropped.</summary>
    private async FrameTask ShowGear(Role? role, Gear? gear, int level, GearNftDetails? gearNft)
    {
        var look = RoleLook.Of(role);
        (Playstyle.Text, Playstyle.Color) = (role?.PlayStyle ?? "", look.Color);
        RoleIcon?.Sprite = role?.Icon;
        RoleIcon?.Color = look.Color;
        PortraitGround?.Color = look.Tint;
        GearHealthValue.Text = (gear?.GetGearFromLevel(level).Health ?? 0).ToString(CultureInfo.InvariantCulture);
        Level.Text = string.Create(CultureInfo.InvariantCulture, $"LV.{level}");

        // For example, Fill takes version 1 and waits; Empty raises the counter to 2; when the
        // picture arrives, 1 differs from 2 and it is dropped.
        var version = ++portraitVersion;
        var picture = gearNft?.ImageUrl is { Length: > 0 } address ? await ImageCacheController.Instance.GetSprite(address, address) : null;
        // The gear's own image is the fallback when there is no NFT address or its sprite came
        // back null. The parentheses let LoadIfAny run on a null reference; without them, a null
        // gear would skip the call and leave no task to await.
        picture ??= await (gear?.ImageReference).LoadIfAny();
        // Exists covers a slot that is destroyed during the wait. With no picture at all, the
        // sprite is set to null, which removes the previous player's portrait.
        if (version == portraitVersion && this.Exists())
            Portrait.Sprite = picture;
    }

    private async FrameTask OnClickProfileAsync()
    {
        if (string.IsNullOrEmpty(TitleId) || TitleId.StartsWith(BotIdStart, StringComparison.Ordinal))
        {
            log.Warn("Cannot show profile for indeterminate or NPC player");
            return;
        }
        if (ActiveRunController.Instance.IsInRun)
        {
            log.Info("Cannot show player profile in run.");
            return;
        }

        // A non-empty TitleId means that Fill has run, and Fill also takes profilePanelType from
        // the list.
        await PVCHelper.Instance.MainPVCActionThenPush<ProfilePVC>(profilePanelType!, profile => profile.TitleID = TitleId);
    }

    private async FrameTask OnClickInviteAsync()
    {
        if (ListHandler is not RunningPlayerListHandler list)
            throw new UnhandledGameStateException($"List handler of type {ListHandler.GetType().Name} is not valid for this type of list item.");

        // Goes to all slots of the list, so a second invite click can't push the panel again while
        // the first is pending. The finally block enables the buttons even if the push fails.
        list.AllowInviteAction = false;
        try
        {
            await PartyInvitePanelPusher.PushAsync();
        }
        finally
        {
            list.AllowInviteAction = true;
        }
    }

    /// <summary>What a free slot shows.</summary>
    public enum EmptyMode
    {
        Invite = 0,
        Searching = 1,
        Nothing = 2,
    }
}
