namespace Trailvex.Client.Social;

/// <summary>A context menu with the actions that apply to the relationship with another player. Its owner binds the buttons; every press closes it.</summary>
public partial class RelationshipManagementContextMenu : Component
{
    private const float FadeSeconds = 0.1f;

    internal Button addFriendButton = null!;
    internal Button removeFriendButton = null!;
    internal Button cancelRequestButton = null!;
    internal Button acceptRequestButton = null!;
    internal Button denyRequestButton = null!;
    internal Button blockButton = null!;
    internal Button unblockButton = null!;
    internal CanvasGroup canvasGroup = null!;

    private Tween? fade;

    /// <summary>Raised when the menu begins to fade out.</summary>
    internal event Action? Closing;

    public void Show(PlayerListItem listItem)
    {
        canvasGroup.Alpha = 0;
        Show(listItem.RelationshipType, listItem is ReceivedFriendRequestListItem or PlayerSearchListItem { FindPlayerResponse.StartedByOtherPlayer: true });
    }

    /// <param name="isReceived">Whether the other player sent the request.</param>
    public void Show(PlayerRelationshipType relationshipType, bool isReceived)
    {
        var isRequest = relationshipType == PlayerRelationshipType.FriendRequest;
        addFriendButton.SceneObject.SetActive(relationshipType == PlayerRelationshipType.None);
        removeFriendButton.SceneObject.SetActive(relationshipType == PlayerRelationshipType.Friends);
        cancelRequestButton.SceneObject.SetActive(isRequest && !isReceived);
        acceptRequestButton.SceneObject.SetActive(isRequest && isReceived);
        denyRequestButton.SceneObject.SetActive(isRequest && isReceived);
        Fade(visible: true);
    }

    public void Close()
    {
        Fade(visible: false).OnComplete(() => SceneObject.Destroy(SceneObject));
        Closing?.Invoke();
    }

    public void OnSendFriendRequestButton() => Close();
    public void OnRemoveFriendButton() => Close();
    public void OnCancelFriendRequestButton() => Close();
    public void OnAcceptFriendRequestButton() => Close();
    public void OnDenyFriendRequestButton() => Close();
    public void OnBlockPlayerButton() => Close();
    public void OnUnblockPlayerButton() => Close();

    /// <summary>Destroys the menu, if one is open, without a fade, and clears its owner's field.</summary>
    internal static void Remove(ref RelationshipManagementContextMenu? menu)
    {
        if (menu.Exists())
            SceneObject.Destroy(menu.SceneObject);
        menu = null;
    }

    /// <summary>For an owner that offers every friendship action.</summary>
    internal void Bind(Action send, Action cancel, Action accept, Action deny, Action remove)
    {
        addFriendButton.OnClick.AddListener(send);
        cancelRequestButton.OnClick.AddListener(cancel);
        acceptRequestButton.OnClick.AddListener(accept);
        denyRequestButton.OnClick.AddListener(deny);
        removeFriendButton.OnClick.AddListener(remove);
    }

    /// <summary>
    /// Positions the menu below its parent button, or above it in the lower half of the viewport, then reparents it outside the scrolled content.
    /// </summary>
    internal void FloatAbove(RectTransform viewport, RectTransform newParent)
    {
        var opensUpwards = viewport.ToLocal(Transform.Parent!.Position).Y < viewport.Rect.Center.Y;
        Transform.AnchorMin = Transform.AnchorMax = new(1, opensUpwards ? 1 : 0);
        (Transform.Pivot, Transform.AnchoredPosition) = (new(1, opensUpwards ? 0 : 1), default);
        Transform.SetParent(newParent);
    }

    private Tween Fade(bool visible)
    {
        canvasGroup.Interactable = canvasGroup.BlocksRaycasts = visible;
        fade?.Kill();
        return fade = canvasGroup.TweenAlpha(visible ? 1 : 0, FadeSeconds);
    }
}
