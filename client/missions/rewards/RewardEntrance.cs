namespace Trailvex.Client.Missions;

/// <summary>Lets a reward's picture pop up in a burst of confetti each time its page is shown.</summary>
internal sealed class RewardEntrance : Component
{
    private const float Seconds = 0.45f;
    private const float StartScale = 0.4f;

    internal ParticleEffect confetti = null!;

    protected override void OnEnable()
    {
        Transform.LocalScale = new(StartScale, StartScale);
        Transform.TweenScale(1, Seconds).SetEase(Ease.OutBack);
        confetti.Play();
    }
}
