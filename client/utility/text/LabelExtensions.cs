namespace Trailvex.Client.Utility;

public static class LabelExtensions
{
    /// <summary>Shows the text after the first sprite of the sheet, or alone when the sheet is null.</summary>
    public static void ShowWithIcon(this Label label, string text, SpriteSheet? icon) =>
        (label.Sprites, label.Text) = (icon, icon == null ? text : $"<sprite=0>{text}");
}
