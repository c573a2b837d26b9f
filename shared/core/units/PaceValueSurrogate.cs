namespace OskelShared.Package.Utils;

/// <summary>The authored form of a pace.</summary>
[Serializable]
public class PaceValueSurrogate
{
    public float KilometersPerHour;

    public PaceValue Get() => new(KilometersPerHour);
}
