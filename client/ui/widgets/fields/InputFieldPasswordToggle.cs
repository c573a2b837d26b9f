namespace Trailvex.Client.UI;

/// <summary>Shows a hidden password, and hides it again.</summary>
public class InputFieldPasswordToggle : Component
{
    internal TextInput? passwordInputField;

    /// <summary>Seconds; a second tap that comes sooner is taken for the same one.</summary>
    internal float timeBetweenToggles = 0.5f;
    internal Image toggleImage = null!;

    /// <summary>Seen while the text is hidden.</summary>
    internal Sprite? hidePasswordSprite;
    internal Sprite? showPasswordSprite;

    /// <summary>What the field takes at the next tap.</summary>
    internal InputContent nextContentType;

    private DateTimeOffset nextToggleTime;

    /// <summary>For the button's click.</summary>
    public void Toggle()
    {
        if (!passwordInputField.Exists() || nextToggleTime.AddSeconds(timeBetweenToggles) > Time.Now)
            return;
        (passwordInputField.Content, nextContentType) = (nextContentType, passwordInputField.Content);
        nextToggleTime = Time.Now;
        toggleImage.Sprite = passwordInputField.Content is InputContent.Password or InputContent.Pin ? hidePasswordSprite : showPasswordSprite;
    }

    protected override void Awake() => nextToggleTime = Time.Now;
    protected override void OnDestroy() => passwordInputField = null;
}
