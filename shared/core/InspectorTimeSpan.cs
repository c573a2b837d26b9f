namespace OskelShared.Package.Core;

/// <summary>The authored form of a duration. Its parts may be negative or beyond their usual range.</summary>
[Serializable]
public class InspectorTimeSpan
{
    public const int FieldPadding = 12;

    public int Hours;
    public int Minutes;
    public int Seconds;
    public int Milliseconds;

    public TimeSpan GetTimeSpan() => new(0, Hours, Minutes, Seconds, Milliseconds);
}
