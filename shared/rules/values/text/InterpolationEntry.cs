namespace OskelShared.Package.Rules;

/// <summary>The value for one placeholder of a template.</summary>
public class InterpolationEntry
{
    /// <summary>The whole placeholder with its braces.</summary>
    public string Name = "";

    [TextValue] public IValue? Value;
}
