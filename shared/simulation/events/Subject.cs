namespace OskelShared.Package.Simulation;

/// <summary>Says on whose context an action of a configured event runs.</summary>
public class Subject
{
    private static readonly Lazy<Subject> LazyGameContext = new(() => new() { Type = SubjectType.Game, Name = "Game Context" });

    public SubjectType Type;

    /// <summary>The name shown to content authors.</summary>
    public string? Name = "";

    /// <summary>The id of the character that a singleton is made from.</summary>
    public string? Identity = "";

    public static Subject GameContext => LazyGameContext.Value;

    /// <summary>All game subjects are equal; others are compared by name and identity, ignoring their type.</summary>
    public static bool SubjectEquals(Subject? l, Subject? r) =>
        ReferenceEquals(l, r)
        || (l is not null && r is not null
            && ((l.Type == SubjectType.Game && r.Type == SubjectType.Game)
                || ((l.Name ?? "") == (r.Name ?? "") && (l.Identity ?? "") == (r.Identity ?? ""))));

    public static bool operator ==(Subject? l, Subject? r) => SubjectEquals(l, r);
    public static bool operator !=(Subject? l, Subject? r) => !SubjectEquals(l, r);

    public bool Equals(Subject? other) => SubjectEquals(this, other);
    public override bool Equals(object? obj) => obj is Subject other && SubjectEquals(this, other);

    /// <summary>Includes the type, which equality ignores: never use a subject as a dictionary key.</summary>
    public override int GetHashCode() => unchecked(((17 * 31 + (int)Type) * 31 + (Name ?? "").GetHashCode()) * 31 + (Identity ?? "").GetHashCode());

    public override string ToString() => Name ?? "";
}
