/*
 * Computes the easing curves, which all run from 0 to 1, with OutBack passing 1 on the way.
 */
namespace Trailvex.Engine;

internal static class EaseExtensions
{
    /// <summary>The eased progress at a normalised time from 0 to 1.</summary>
    public static float At(this Ease ease, float time)
    {
        // Carries OutBack about a tenth too far: at 0.5 it gives 1 - 0.25 * (2.70158 * 0.5 -
        // 1.70158), about 1.088.
        const float overshoot = 1.70158f;
        // The Out curves are In curves run backwards: OutQuad at 0.25 gives 1 - 0.75 * 0.75 =
        // 0.4375.
        var left = 1 - time;
        return ease switch
        {
            Ease.Linear => time,
            Ease.InSine => 1 - MathF.Cos(time * MathF.PI / 2),
            Ease.OutSine => MathF.Sin(time * MathF.PI / 2),
            Ease.InOutSine => (1 - MathF.Cos(time * MathF.PI)) / 2,
            Ease.InQuad => time * time,
            Ease.OutQuad => 1 - left * left,
            Ease.InOutQuad => time < 0.5f ? 2 * time * time : 1 - 2 * left * left,
            Ease.OutCubic => 1 - left * left * left,
            Ease.OutBack => 1 - left * left * ((overshoot + 1) * left - overshoot),
            _ => throw new ArgumentOutOfRangeException(nameof(ease), ease, null),
        };
    }
}
