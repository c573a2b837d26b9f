using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Social;

/// <summary>One player in a social list: name, level and online status. The row opens the profile, its button the relationship menu.</summary>
public partial class PlayerListItem : ListItem
{
    internal DynamicVisibilityRect dynamicVisibilityRect = null!;
    internal Label usernameText = null!;
    internal Label levelText = null!;
    internal Label levelBadgeText = null!;
    internal Image onlineStatusImage = null!;
    internal Label onlineStatusText = null!;
    internal Button contextMenuButton = null!;
    internal RelationshipManagementContextMenu contextMenuPrefab = null!;
    internal PanelTypeAssetReference profilePanelRef = new(PlayerPanels.Profile);
    internal RelationshipManagementContextMenu? activeContextMenu;

    public PlayerRelationshipDetail RelationshipDetail { get; private set; } = new();
    public PlayerRelationshipType RelationshipType { get; set; }

    /// <summary>Null when the row's list is not a <see cref="PlayerListViewBase"/>.</summary>
    public new PlayerListViewBase? ListHandler => base.ListHandler as PlayerListViewBase;

    internal string PlayerId => RelationshipDetail.TitlePlayerId!;

    public virtual void Setup(PlayerRelationshipDetail relationshipDetail, PlayerRelationshipType relationshipType)
    {
        (RelationshipDetail, RelationshipType) = (relationshipDetail, relationshipType);
        usernameText.Text = Label.Escape(relationshipDetail.DisplayName ?? "");
        levelText.Text = $"Player Level: {relationshipDetail.PlayerLevel}";
        levelBadgeText.Text = $"{relationshipDetail.PlayerLevel}";

        var status = relationshipDetail.OnlineStatus;
        onlineStatusImage.Color = onlineStatusText.Color = PlayerRelationshipController.GetOnlineStatusColor(status);
        onlineStatusImage.RingWidth = status == PlayerOnlineStatus.NotOnline ? StatusRingWidth : StatusSize / 2;
        onlineStatusText.Text = PlayerRelationshipController.GetOnlineStatusText(status);
    }

    /// <summary>Opens a new menu. An override calls this first and then binds the buttons of <see cref="activeContextMenu"/>.</summary>
    public virtual void OnOpenContextMenuButton()
    {
        DestroyContextMenu();
        var list = ListHandler!;
        var menu = activeContextMenu = SceneObject.Instantiate(contextMenuPrefab, contextMenuButton.Transform);
        menu.FloatAbove(list.scrollRect.Viewport, list.Transform.Parent!);
        menu.Closing += list.RecordPress;
        menu.Show(this);
    }

    public void OnOpenProfile()
    {
        var playerId = PlayerId;
        ListHandler?.ProfilePush.Start(() => PVCHelper.Instance.MainPVCActionThenPush<ProfilePVC>(profilePanelRef, profile => profile.TitleID = playerId));
    }

    /// <summary>Whether the row is still listed for this player. False once it is despawned or reused for another.</summary>
    internal bool Shows(string playerId) => this.Exists() && PlayerId == playerId && base.ListHandler.AllEntries.Contains(this);

    /// <summary>
    /// Awaits a relationship change. If the row still shows the same player, updates its <see cref="RelationshipType"/> and calls
    /// <paramref name="apply"/>.
    /// </summary>
    /// <param name="change">Null does nothing; callers pass null when the row has no list of the expected type.</param>
    protected void Follow(FrameTask<PlayerRelationshipResponse?>? change, Action? apply = null)
    {
        if (change is { } running)
            FollowAsync(running, apply).Forget();
    }

    /// <summary>Destroys the context menu, which is not a child of the row and would otherwise stay visible.</summary>
    protected override void OnDisable() => DestroyContextMenu();

    private async FrameTask FollowAsync(FrameTask<PlayerRelationshipResponse?> change, Action? apply)
    {
        var playerId = PlayerId;
        var response = await change;
        if (!Shows(playerId))
            return;
        RelationshipType = response?.RelationshipType ?? RelationshipType;
        apply?.Invoke();
    }

    private void DestroyContextMenu() => RelationshipManagementContextMenu.Remove(ref activeContextMenu);
}
