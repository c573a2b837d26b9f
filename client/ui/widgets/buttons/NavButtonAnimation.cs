using System.Numerics;
using Trailvex.Client.Datastore;

namespace Trailvex.Client.UI;

/// <summary>When enabled, raises a navigation button if its panel is the current one, or lowers it if its panel was the previous one.</summary>
public class NavButtonAnimation : Component
{
    private const float Seconds = 0.25f;

    private static readonly Vector2 raised = new(0, 15);

    /// <summary>The name of the panel that this button opens.</summary>
    internal string panelName = "";
    internal Image image = null!;
    internal Label text = null!;
    internal Color pink = new(223 / 255f, 97 / 255f, 1);
    internal Color gray = new(0.2f, 0.2f, 0.2f);

    /// <summary>A panel that appears below a popup of another stack doesn't become the current one.</summary>
    private bool IsOnOwnPanel => SceneObject.GetComponentInParent<PanelViewBase>()?.SceneObject.Name == $"{panelName}(Clone)";

    protected override void Awake()
    {
        image ??= GetComponent<Image>()!;
        text ??= SceneObject.GetComponentInChildren<Label>()!;
    }

    protected override void OnEnable() => StartRoutine(async token =>
    {
        await FrameTask.NextFrame(token);
        if (panelName == DataStore.Get<string>(DataPaths.CurrentPanel) || IsOnOwnPanel)
            Play((Color.White, pink), (Color.White, gray), (Vector2.Zero, raised));
        else if (panelName == DataStore.Get<string>(DataPaths.LastPanel))
            Play((pink, Color.White), (gray, Color.White), (raised, Vector2.Zero));
    });

    protected override void OnDisable()
    {
        foreach (var part in (object[])[image, text, Transform])
            Tween.Kill(part);
        (image.Color, text.Color, Transform.AnchoredPosition) = (Color.White, Color.White, Vector2.Zero);
    }

    private void Play((Color From, Color To) imageColor, (Color From, Color To) textColor, (Vector2 From, Vector2 To) place)
    {
        (image.Color, text.Color, Transform.AnchoredPosition) = (imageColor.From, textColor.From, place.From);
        image.TweenColor(imageColor.To, Seconds);
        text.TweenColor(textColor.To, Seconds);
        Transform.TweenAnchored(place.To, Seconds);
    }
}
