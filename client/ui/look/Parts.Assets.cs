namespace Trailvex.Client.UI;

/// <summary>Sounds and swatches by name.</summary>
public static partial class Parts
{
    /// <param name="name">One of sound/events.</param>
    public static SoundEvent Sound(string name) => Assets.Get<SoundEvent>($"sound/events/{name}");

    /// <param name="name">One of themes/swatches.</param>
    public static FigmaSwatch Swatch(string name) => Assets.Get<FigmaSwatch>($"themes/swatches/{name}");
}
