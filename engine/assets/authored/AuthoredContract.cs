using System.Collections.Concurrent;
using System.Reflection;

namespace Trailvex.Engine;

/// <summary>The members of a class that its asset files hold.</summary>
internal sealed class AuthoredContract
{
    private static readonly ConcurrentDictionary<Type, AuthoredContract> all = new();

    private readonly List<AuthoredMember> members = [];
    private readonly Dictionary<string, AuthoredMember> byName = [];

    private AuthoredContract(Type type)
    {
        Type = type;
        for (var level = type; level != null && level != typeof(object); level = level.BaseType)
        {
            var declared = level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly).Where(IsStored);
            // A member of the class hides a base class's member of the same name.
            members.InsertRange(0, declared.Select(field => new AuthoredMember(field)).Where(member => byName.TryAdd(member.Name, member)));
        }

        Required = [.. members.Where(member => member.IsRequired)];
    }

    public Type Type { get; }

    /// <summary>Base class members come first.</summary>
    public IReadOnlyList<AuthoredMember> Members => members;

    /// <summary>The members that a file must specify.</summary>
    public AuthoredMember[] Required { get; }

    public static AuthoredContract Of(Type type) => all.GetOrAdd(type, t => new AuthoredContract(t));

    public AuthoredMember? Find(string name) => byName.GetValueOrDefault(name);

    private static bool IsStored(FieldInfo field) => field.IsPublic
        ? !field.IsDefined(typeof(NotAuthoredAttribute))
        : field.IsDefined(typeof(AuthoredAttribute));
}
