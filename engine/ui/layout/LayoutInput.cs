namespace Trailvex.Engine;

/// <summary>What an object wants along one axis. Flexible below 0: no opinion; 0: never stretched.</summary>
internal readonly record struct LayoutInput(float Min, float Preferred, float Flexible)
{
    /// <summary>Whether a group that stretches its children may stretch this one.</summary>
    public bool CanStretch => Flexible != 0;
}
