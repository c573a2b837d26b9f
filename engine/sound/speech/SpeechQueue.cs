namespace Trailvex.Engine;

/// <summary>Lets one line be spoken at a time, in the order of their posts.</summary>
/// <param name="speakingChanged">Called when speech begins, and when no more is waiting.</param>
internal sealed class SpeechQueue(Action speakingChanged)
{
    private readonly Dictionary<Speak, TimeSpan> lastSaid = [];
    private FrameTaskSource? lastTurn;

    public bool IsSpeaking { get; private set; }

    /// <summary>Completes when the line has been spoken or skipped.</summary>
    public async FrameTask Say(Speak line, PlayingEvent speech)
    {
        if (line.Bus?.Total == 0 || line.Compose(speech.On) is not { } words)
            return;

        var posted = SoundEngine.Now;
        var (previous, turn) = (lastTurn, new FrameTaskSource());
        lastTurn = turn;
        try
        {
            await (previous?.Task ?? FrameTask.CompletedTask);
            if (speech.IsStopped || SecondsSince(posted) > line.MaxWait || (lastSaid.TryGetValue(line, out var said) && SecondsSince(said) < line.Cooldown))
                return;

            lastSaid[line] = SoundEngine.Now;
            SetSpeaking(true);
            await speech.Play(words);
        }
        finally
        {
            if (lastTurn == turn)
                SetSpeaking(false);
            turn.TrySetResult();
        }
    }

    private static double SecondsSince(TimeSpan time) => (SoundEngine.Now - time).TotalSeconds;

    private void SetSpeaking(bool isSpeaking)
    {
        if (IsSpeaking == isSpeaking)
            return;
        IsSpeaking = isSpeaking;
        speakingChanged();
    }
}
