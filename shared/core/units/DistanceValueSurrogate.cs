namespace OskelShared.Package.Utils;

/// <summary>The authored form of a distance.</summary>
[Serializable]
public class DistanceValueSurrogate
{
    public float Kilometers;

    public DistanceValue Get() => new(Kilometers);
}
