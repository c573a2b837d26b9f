namespace Trailvex.Engine;

/// <summary>A group of sounds with a common volume.</summary>
public class SoundBus : Asset
{
    public SoundBus? Parent;
    public float Volume = 1;

    /// <summary>The factor on its volume while a line is spoken.</summary>
    public float VolumeUnderSpeech = 1;

    /// <summary>Volume curves driven by global RTPCs.</summary>
    public List<SoundScale> Scales = [];

    /// <summary>Set by <see cref="SetBusGain"/>.</summary>
    internal float Gain { get; set; } = 1;

    internal float Total
    {
        get
        {
            var total = 1f;
            for (var bus = this; bus != null; bus = bus.Parent)
                total *= bus.OwnVolume;
            return total;
        }
    }

    private float OwnVolume =>
        Volume * Gain * (SoundEngine.IsSpeaking ? VolumeUnderSpeech : 1) * Scales.Aggregate(1f, (product, scale) => product * scale.On(null));

    protected override void OnEnable() => Gain = 1;
}
