/*
 * Pointer events start scale tweens, and Play kills the previous one so that two never compete for
 * the scale. isPressing stays true when the pointer leaves, so coming back squashes the button
 * again.
 */
using System.Numerics;

namespace Trailvex.Client.UI;

/// <summary>Scales its object down while it is pressed, and springs back on release.</summary>
public class AnimatedButton : Component, IPointerDownHandler, IPointerUpHandler, IPointerEnterHandler, IPointerExitHandler
{
    private bool isPressing;
    private Tween? motion;

    public void OnPointerDown(PointerEvent e)
    {
        Squash();
        isPressing = true;
    }

    public void OnPointerExit(PointerEvent e)
    {
        if (isPressing)
            SpringBack();
    }

    public void OnPointerEnter(PointerEvent e)
    {
        if (isPressing)
            Squash();
    }

    public void OnPointerUp(PointerEvent e)
    {
        // After a release outside the button the spring has usually finished; within 0.00001 of
        // full scale it is not played twice.
        if (Vector2.DistanceSquared(Transform.LocalScale, Vector2.One) >= 1e-10f)
            SpringBack();
        isPressing = false;
    }

    private void Squash() => Play(Transform.TweenScale(0.95f, 0.15f));
    private void SpringBack() => Play(new Sequence().Append(Transform.TweenScale(1.05f, 0.1f)).Append(Transform.TweenScale(1, 0.05f)));

    private void Play(Tween next)
    {
        motion?.Kill();
        motion = next;
    }
}
