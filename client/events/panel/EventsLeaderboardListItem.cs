/*
 * Builds a leaderboard row and handles its presses. Layout creates the elements and stores them in
 * the fields, SetPlayer fills them from an entry, and SetStyle colours them. SetPlayer has to run
 * before any press, because the profile, the menu and the friendship requests read Player at that
 * moment. An open menu is held in activeContextMenu until CloseContextMenu removes it.
 */
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Social;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>One player on the leaderboard. The row opens the profile, its menu manages the friendship.</summary>
public class EventsLeaderboardListItem : ListItem, ILayout<EventsLeaderboardListItem>
{
    internal Shape background = null!;
    internal Label nameText = null!;
    internal Label rankText = null!;
    internal Label scoreText = null!;
    internal Button contextMenuButton = null!;
    internal RelationshipManagementContextMenu contextMenuPrefab = null!;
    internal PanelTypeAssetReference profilePanelRef = null!;
    /// <summary>
    /// The images that SetStyle tints with the rank colour; Layout puts just the disc behind the
    /// rank number here.
    /// </summary>
    internal Image[] rankGraphics = [];

    private RelationshipManagementContextMenu? activeContextMenu;

    public GameEventLeaderboardEntryDetail Player { get; set; } = null!;

    public bool IsLocalPlayer => Player.TitlePlayerId == PlayerController.Instance.Id;

    public static Element Layout(EventsLeaderboardListItem v)
    {
        (v.profilePanelRef, v.contextMenuPrefab) = (new(PlayerPanels.Profile), Ui.Template<RelationshipManagementContextMenu>());
        // Corners of 27 are half of the 54 by 54 layer around it, which turns the square into a
        // circle.
        var disc = Ui.Image().Set(image => image.Corners = 27).Fill();
        v.rankGraphics = [disc.Component];
        var rank = Ui.Text("", Look.Strong.At(Align.Center)).As(out v.rankText).Set(text => (text.AutoSize, text.MaxLines) = (new(15, 23), 1));
        var more = Ui.Button(v.OnOpenContextMenuButton, Parts.Icon("more", Palette.InkSoft, 28)).Name("More").As(out v.contextMenuButton).Heard();
        return Ui.Row(
            Ui.Layer(Ui.Layer(disc, rank.Fill(5, 0, 5, 0)).Size(54, 54).Place(Align.Right)).Size(68, 54),
            Parts.Name("").As(out v.nameText).Flex(),
            Ui.Row(Ui.Text("", Look.Heading).As(out v.scoreText), Ui.Layer(more.Fill()).Size(72, 72)).AlignTo(Align.Left)
        ).AlignTo(Align.Left).Gap(14).Back(Look.Card).Size(0, 78).OnClick(v.OnOpenProfile).Heard().To<Shape>().As(out v.background);
    }

    public void SetPlayer(GameEventLeaderboardEntryDetail entry)
    {
        // Stored first, because IsLocalPlayer below reads the id from it.
        Player = entry;
        (nameText.Text, rankText.Text, scoreText.Text) = (Label.Escape(entry.DisplayName ?? ""), $"{entry.Rank}", $"{entry.Score}");
        // A player cannot befriend himself, so his own row has no menu button. It is set either
        // way, so that a row filled again with another player gets the button back.
        contextMenuButton.SceneObject.SetActive(!IsLocalPlayer);
    }

    public void OnOpenContextMenuButton()
    {
        // Removes an earlier menu before its reference is overwritten; otherwise the row could no
        // longer close it.
        CloseContextMenu();
        var menu = activeContextMenu = SceneObject.Instantiate(contextMenuPrefab, contextMenuButton.Transform);
        menu.Bind(OnSendFriendRequestButton, OnCancelFriendRequestButton, OnAcceptFriendRequestButton, OnDenyFriendRequestButton, OnRemoveFriendButton);
        menu.Show(Player.RelationshipType, Player.TheyStartedRelationship);
        menu.FloatAbove(ListHandler.Transform, ListHandler.Transform.Parent!);
    }

    /// <summary>
    /// The menu's handlers read Player when pressed, not when the menu was bound, and return
    /// without waiting for the request.
    /// </summary>
    public void OnSendFriendRequestButton() => PlayerRelationshipController.SendFriendshipRequest(Player.TitlePlayerId).Forget();
    public void OnCancelFriendRequestButton() => PlayerRelationshipController.CancelFriendshipRequest(Player.TitlePlayerId).Forget();
    public void OnAcceptFriendRequestButton() => PlayerRelationshipController.AcceptFriendshipRequest(Player.TitlePlayerId).Forget();
    public void OnDenyFriendRequestButton() => PlayerRelationshipController.DenyFriendshipRequest(Player.TitlePlayerId).Forget();
    public void OnRemoveFriendButton() => PlayerRelationshipController.RemoveFriendshipWithPlayer(Player.TitlePlayerId, Player.DisplayName).Forget();

    /// <summary>
    /// Does nothing when the row has no EventsLeaderboardListHandler. The push runs through the
    /// list's ProfilePush, not through one of the row's own.
    /// </summary>
    public void OnOpenProfile()
    {
        if (TryGetListHandler(out EventsLeaderboardListHandler? list))
            list.ProfilePush.Start(() => PVCHelper.Instance.MainPVCActionThenPush<ProfilePVC>(profilePanelRef, page => page.TitleID = Player.TitlePlayerId));
    }

    internal void SetStyle(ShapeStyle ground, Color rankColor)
    {
        background.Style = ground;
        // Name and score take their ink from the ground, so they change together with the
        // background; the rank number is left as it is.
        nameText.Color = scoreText.Color = ground.Ink();
        foreach (var graphic in rankGraphics)
            graphic.Color = rankColor;
    }

    internal void CloseContextMenu() => RelationshipManagementContextMenu.Remove(ref activeContextMenu);

    /// <summary>The menu is not a child of the row, so it must be closed when the row is despawned or the screen is left.</summary>
    protected override void OnDisable() => CloseContextMenu();
}
