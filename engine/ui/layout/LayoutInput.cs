namespace Trailvex.Engine;

/// <summary>The sizes that an object wants along one axis. A negative flexible size is unset; 0 is never stretched.</summary>
internal readonly record struct LayoutInput(float Min, float Preferred, float Flexible)
{
    /// <summary>Whether a group that stretches its children may stretch this one.</summary>
    public bool CanStretch => Flexible != 0;
}
