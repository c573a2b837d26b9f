namespace Trailvex.Client.Events;

/// <summary>The cross-fade between the tabs and pages of the daily popup.</summary>
internal static class TabFade
{
    private const float Seconds = 0.1f;

    public static void Fade(this CanvasGroup group, bool isShown)
    {
        Tween.Kill(group);
        group.TweenAlpha(isShown ? 1 : 0, Seconds);
    }
}
