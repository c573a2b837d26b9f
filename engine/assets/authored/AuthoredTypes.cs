/*
 * Translates between the type names in content and runtime types. Find answers from a cache or
 * calls Search, which splits off type arguments, resolves them through Find again, and keeps the
 * classes that fit the wanted type. NameOf goes the other way and relies on the same Named lookup,
 * so it can tell when a short name is ambiguous. Exactly one class must fit; otherwise the caller
 * gets null and a message.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Trailvex.Engine;

/// <summary>Finds the classes that content may name, in the engine and in every assembly that uses it.</summary>
internal static class AuthoredTypes
{
    private static readonly Dictionary<string, Type> keywords = new()
    {
        ["bool"] = typeof(bool),
        ["int"] = typeof(int),
        ["uint"] = typeof(uint),
        ["long"] = typeof(long),
        ["float"] = typeof(float),
        ["double"] = typeof(double),
        ["string"] = typeof(string),
        ["object"] = typeof(object),
        ["TimeSpan"] = typeof(TimeSpan),
        ["DateTime"] = typeof(DateTime),
        ["DateTimeOffset"] = typeof(DateTimeOffset),
    };

    /// <summary>
    /// The wanted type is part of the key because it decides which classes fit: a name that is
    /// ambiguous for a base class may be unique for a narrower one. Only successes are stored, so a
    /// failed name is searched again and gets its message anew.
    /// </summary>
    private static readonly ConcurrentDictionary<(string, Type), Type> found = new();

    /// <summary>
    /// The class of that name that is assignable to <paramref name="wanted"/>; otherwise null, with the reason in <paramref name="problem"/>.
    /// </summary>
    public static Type? Find(string name, Type wanted, out string problem)
    {
        problem = "";
        if (found.TryGetValue((name, wanted), out var known))
            return known;
        if (Search(name, wanted, out problem) is { } type)
            return found[(name, wanted)] = type;
        return null;
    }

    private static Type? Search(string name, Type wanted, out string problem)
    {
        problem = "";
        // A keyword that doesn't fit the wanted type isn't an error yet: a class of the same name
        // may still fit.
        if (keywords.TryGetValue(name, out var keyword) && wanted.IsAssignableFrom(keyword))
            return keyword;

        var (plain, arguments) = Split(name);
        var named = Named(plain, arguments.Count);
        if (arguments.Count > 0)
        {
            var parts = new Type[arguments.Count];
            for (var i = 0; i < parts.Length; i++)
            {
                // Arguments may be of any type, hence object. On failure the message names the
                // argument, not the whole name.
                if (Find(arguments[i], typeof(object), out problem) is not { } part)
                    return null;
                parts[i] = part;
            }
            // Open classes whose constraints refuse these arguments drop out here.
            named = [.. named.Select(open => Close(open, parts)).OfType<Type>()];
        }

        var fitting = named.Where(wanted.IsAssignableFrom).ToArray();
        if (fitting is [var only])
            return only;
        // Several fits, then a known name of the wrong type, then a name that gave no class at
        // all.
        problem = fitting.Length > 1 ? $"\"{name}\" may be {string.Join(" or ", fitting.Select(t => t.FullName))}: write the namespace too"
            : named.Length > 0 ? $"{name} is no {wanted.Name}"
            : $"unknown type \"{name}\"";
        return null;
    }

    /// <summary>The shortest name under which <see cref="Find"/> gives this type.</summary>
    public static string NameOf(Type type)
    {
        if (keywords.FirstOrDefault(k => k.Value == type).Key is { } keyword)
            return keyword;
        var plain = Plain(type.Name);
        var arguments = type.GetGenericArguments();
        // Another class with this name and as many type parameters exists, so the full name is
        // written. Nested classes are joined with a dot, as Named expects.
        if (Named(plain, arguments.Length).Length > 1)
            plain = Plain(type.FullName!).Replace('+', '.');
        return arguments.Length == 0 ? plain : $"{plain}<{string.Join(", ", arguments.Select(NameOf))}>";
    }

    /// <summary>One instance of each subclass of <typeparamref name="T"/>.</summary>
    public static IReadOnlyList<T> CreateAll<T>() =>
    [
        .. ClassTable.Current.DerivedFrom(typeof(T))
            .Where(type => type.BaseType == typeof(T))
            .OrderBy(type => type.FullName, StringComparer.Ordinal)
            .Select(type => (T)Activator.CreateInstance(type, nonPublic: true)!),
    ];

    /// <summary>
    /// A name may carry any trailing part of the namespace: "Combat.Hit" finds "Game.Combat.Hit".
    /// The dot put before both sides makes the match start at a whole part, so "bat.Hit" doesn't.
    /// The count of type arguments must agree, so "Box" alone never gives a generic Box.
    /// </summary>
    private static Type[] Named(string name, int argumentCount)
    {
        var shortName = name[(name.LastIndexOf('.') + 1)..];
        return ClassTable.Named(shortName)
            .Where(type => CanBeAuthored(type) && (type.IsGenericTypeDefinition ? type.GetGenericArguments().Length : 0) == argumentCount)
            .Where(type => name == shortName || $".{Plain(type.FullName!).Replace('+', '.')}".EndsWith($".{name}", StringComparison.Ordinal))
            .ToArray();
    }

    private static bool CanBeAuthored(Type type) => !typeof(Delegate).IsAssignableFrom(type)
        && !typeof(Attribute).IsAssignableFrom(type) && !typeof(Exception).IsAssignableFrom(type) && !type.IsDefined(typeof(CompilerGeneratedAttribute), false);

    /// <summary>
    /// MakeGenericType throws when an argument breaks a constraint; Search filters out the null.
    /// </summary>
    private static Type? Close(Type open, Type[] arguments)
    {
        try
        {
            return open.MakeGenericType(arguments);
        }
        catch (ArgumentException)
        {
            return null;
        }
    }

    /// <summary>
    /// Cuts the arity mark and what follows it: "Box`1" becomes "Box".
    /// </summary>
    private static string Plain(string name) => name.Split('`')[0];

    /// <summary>
    /// "Map&lt;string, List&lt;int&gt;&gt;" gives "Map" with "string" and "List&lt;int&gt;". A name
    /// without a closing bracket at its end is returned whole, with no arguments.
    /// </summary>
    private static (string Name, List<string> Arguments) Split(string name)
    {
        var start = name.IndexOf('<');
        if (start < 0 || !name.EndsWith('>'))
            return (name, []);
        var arguments = new List<string>();
        var depth = 0;
        var from = start + 1;
        for (var i = from; i < name.Length; i++)
        {
            depth += name[i] switch { '<' => 1, '>' => -1, _ => 0 };
            // Commas inside nested brackets have a depth above zero and don't split. The final
            // bracket ends the last argument.
            if ((name[i] == ',' && depth == 0) || i == name.Length - 1)
            {
                arguments.Add(name[from..i].Trim());
                from = i + 1;
            }
        }
        return (name[..start], arguments);
    }
}
