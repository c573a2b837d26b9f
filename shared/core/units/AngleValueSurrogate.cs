namespace OskelShared.Package.Utils;

/// <summary>The authored form of an angle.</summary>
[Serializable]
public class AngleValueSurrogate
{
    public float Degrees;

    public AngleValue Get() => AngleValue.FromDegrees(Degrees);
}
