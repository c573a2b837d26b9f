namespace Trailvex.Client.Social;

/// <summary>What the player can do about another one. Whoever opens it adds the deeds to its buttons; each press closes it.</summary>
public partial class RelationshipManagementContextMenu : Component
{
    private const float FadeSeconds = 0.1f;

    internal Button addFriendButton = null!;
    internal Button removeFriendButton = null!;
    internal Button cancelRequestButton = null!;
    internal Button acceptRequestButton = null!;
    internal Button denyRequestButton = null!;
    internal CanvasGroup canvasGroup = null!;

    /// <param name="isReceived">The other player has sent the request.</param>
    public void Show(PlayerRelationshipType relationshipType, bool isReceived)
    {
        var isAsked = relationshipType == PlayerRelationshipType.FriendRequest;
        addFriendButton.SceneObject.SetActive(relationshipType == PlayerRelationshipType.None);
        removeFriendButton.SceneObject.SetActive(relationshipType == PlayerRelationshipType.Friends);
        cancelRequestButton.SceneObject.SetActive(isAsked && !isReceived);
        acceptRequestButton.SceneObject.SetActive(isAsked && isReceived);
        denyRequestButton.SceneObject.SetActive(isAsked && isReceived);
        canvasGroup.TweenAlpha(1, FadeSeconds);
        SetTakesInput(true);
    }

    public void Close()
    {
        SetTakesInput(false);
        canvasGroup.TweenAlpha(0, FadeSeconds).OnComplete(() => SceneObject.Destroy(SceneObject));
    }

    private void SetTakesInput(bool takesInput) => canvasGroup.Interactable = canvasGroup.BlocksRaycasts = takesInput;
}
