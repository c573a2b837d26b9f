namespace Trailvex.Client.Map;

/// <summary>One layout of the story modal.</summary>
public class PlatformStoryModalView : Component
{
    internal Label bodyLabel = null!;
    internal Label? titleLabel;
    internal Image? portraitImage;

    public PlatformStoryModalPV? storyModal { get; private set; }

    /// <summary>The texts are shown without markup, since they may hold the player's name. A blank title or no portrait changes nothing.</summary>
    public void Setup(PlatformStoryModalPV modal, string body, string? title, Sprite? portrait)
    {
        storyModal = modal;
        bodyLabel.Text = Label.Escape(body);
        if (!string.IsNullOrWhiteSpace(title))
            titleLabel?.Text = Label.Escape(title);
        if (portrait != null)
            portraitImage?.Sprite = portrait;
    }
}
