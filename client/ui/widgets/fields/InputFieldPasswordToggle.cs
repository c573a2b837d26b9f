namespace Trailvex.Client.UI;

/// <summary>Switches a password field between masked and plain text.</summary>
public class InputFieldPasswordToggle : Component
{
    internal TextInput? passwordInputField;

    /// <summary>Debounce time in seconds: a tap that comes sooner is ignored.</summary>
    internal float timeBetweenToggles = 0.5f;
    internal Image toggleImage = null!;

    /// <summary>The icon shown while the password is masked.</summary>
    internal Sprite? hidePasswordSprite;
    internal Sprite? showPasswordSprite;

    /// <summary>The content type that the next tap gives the field.</summary>
    internal InputContent nextContentType;

    private DateTimeOffset nextToggleTime;

    /// <summary>Handler for the button's click.</summary>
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
