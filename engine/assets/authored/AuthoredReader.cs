using System.Reflection;
using System.Text.Json;

namespace Trailvex.Engine;

/// <summary>Fills objects from one asset file. Problems are collected, so that one reading finds them all.</summary>
/// <param name="file">The file name for error messages.</param>
/// <param name="text">Gives the file's text.</param>
/// <param name="owner">The asset being read; it is recorded as the user of every asset that the file refers to.</param>
internal sealed class AuthoredReader(string file, Func<byte[]> text, AssetBatch batch, AssetEntry owner)
{
    private readonly Dictionary<string, (AuthoredToken Definition, object Instance)> shared = [];

    private readonly List<(AuthoredToken Owner, string Member)> omissions = [];

    public List<string> Problems { get; } = [];

    /// <summary>The objects read from this file that have callbacks to run, innermost first.</summary>
    public List<object> Made { get; } = [];

    /// <summary>Creates the file's root object, to be filled later by <see cref="FillRoot"/>.</summary>
    /// <param name="typeName">What the file's <c>$type</c> says, if that is known already.</param>
    public object? CreateRoot(string? typeName, Type declared) =>
        (typeName != null && AuthoredTypes.Find(typeName, declared, out _) is { } type ? Instantiate(type, out _) : null)
            ?? Create(AuthoredToken.Parse(file, text()), declared);

    public void FillRoot(object instance)
    {
        try
        {
            Fill(instance, AuthoredToken.Parse(file, text()));
        }
        catch (AssetException broken)
        {
            Problems.Add(broken.Message);
        }
        catch (Exception unforeseen)
        {
            Problem($"{instance.GetType().Name} can't be read: {unforeseen}");
        }
    }

    public object? Problem(AuthoredToken at, string problem)
    {
        Problems.Add($"{file}:{AuthoredToken.LineOf(text(), at.Start)}: {(at.Path is { Length: > 0 } path ? $"{path}: " : "")}{problem}");
        return null;
    }

    /// <summary>Reports a problem found after reading, at an entry of a list that the file's object has.</summary>
    public void ProblemAt(string member, int index, string problem) =>
        Problem(AuthoredToken.Parse(file, text()) is var root && root[member]?.Children.ElementAtOrDefault(index) is { } entry ? entry : root, problem);

    /// <summary>Reports a problem of the file as a whole.</summary>
    public void Problem(string problem) => Problems.Add($"{file}: {problem}");

    /// <summary>Reports the required members that the file doesn't give. Only a check does: they don't fail a load.</summary>
    public void ReportOmissions() => omissions.ForEach(omission => Problem(omission.Owner, $"\"{omission.Member}\" is required"));

    public object? Read(AuthoredToken token, Type type) => Read(token, type, AuthoredForms.Of(type));

    public object? Read(AuthoredToken token, Type type, AuthoredForm form)
    {
        if (token.Kind != JsonTokenType.Null)
            return form.Read(token, this);
        return type.IsValueType && Nullable.GetUnderlyingType(type) == null ? Problem(token, $"a {type.Name} can't be null") : null;
    }

    /// <summary>The name of a map's entry as a key.</summary>
    public object? ReadKey(AuthoredToken entry, Type type)
    {
        var isNumber = type != typeof(string) && long.TryParse(entry.Name, out _);
        var before = Problems.Count;
        var key = AuthoredForms.Of(type).Read(new AuthoredToken
        {
            Kind = isNumber ? JsonTokenType.Number : JsonTokenType.String,
            Value = isNumber ? long.Parse(entry.Name!) : entry.Name,
            Start = entry.Start,
        }, this);
        if (Problems.Count == before)
            return key;
        Problems.RemoveRange(before, Problems.Count - before);
        return Problem(entry, $"\"{entry.Name}\" is no key of kind {type.Name}");
    }

    public object? ReadObject(AuthoredToken token, Type declared)
    {
        if (token["$ref"] is { } reference)
            return Find(reference, declared);
        if (token["$id"] is { Text: { } id } name && shared.TryGetValue(id, out var made))
            return made.Definition == token ? made.Instance : Problem(name, $"the \"$id\" \"{id}\" is taken by another object");
        return Create(token, declared) is { } instance ? Fill(instance, token) : null;
    }

    /// <summary>The asset of this id, for a field of the given type. It may not be filled yet.</summary>
    public object? Link(AuthoredToken at, string id, Type type)
    {
        var instance = batch.Link(id, type, owner, out var problem);
        return problem.Length == 0 ? instance : Problem(at, problem);
    }

    public void Register(AuthoredToken at, IAssetReference reference) => batch.Register(reference, problem => Problem(at, problem));

    public void WhenAllAreFilled(AuthoredToken at, Action work) => batch.WhenAllAreFilled(() =>
    {
        try
        {
            work();
        }
        catch (Exception error)
        {
            Problem(at, (error.InnerException ?? error).Message);
        }
    });

    private static object? Instantiate(Type type, out string problem)
    {
        problem = "";
        try
        {
            return Activator.CreateInstance(type, nonPublic: true);
        }
        catch (MissingMethodException)
        {
            problem = $"{type.Name} has no constructor without parameters";
        }
        catch (TargetInvocationException failed)
        {
            problem = $"{type.Name} can't be made: {failed.InnerException!.Message}";
        }
        return null;
    }

    private object? Create(AuthoredToken token, Type declared)
    {
        var type = declared;
        if (token["$type"] is { } name)
        {
            if (AuthoredTypes.Find(name.Text ?? "", declared, out var unknown) is not { } found)
                return Problem(name, unknown);
            type = found;
        }
        if (type.IsAbstract || type.IsInterface || type == typeof(object))
            return Problem(token, $"\"$type\" is missing: a {type.Name} may be of several classes");
        return Instantiate(type, out var problem) ?? Problem(token, problem);
    }

    private object Fill(object instance, AuthoredToken token)
    {
        if (token["$id"]?.Text is { } id)
            shared[id] = (token, instance);

        var contract = AuthoredContract.Of(instance.GetType());
        for (var entry = token.First; entry != null; entry = entry.Next)
        {
            if (entry.Name is "$type" or "$id" || (entry.Name == "$labels" && token.Parent == null))
                continue;
            if (contract.Find(entry.Name!) is not { } member)
            {
                Problem(entry, $"{contract.Type.Name} has no member \"{entry.Name}\"");
                continue;
            }
            var before = Problems.Count;
            var value = Read(entry, member.Type, member.Form);
            if (Problems.Count == before)
                member.Set(instance, value);
        }
        foreach (var member in contract.Required)
            if (token[member.Name] is null or { Kind: JsonTokenType.Null } or { Text: "" })
                omissions.Add((token, member.Name));

        if (instance is Asset or IAuthoredCallbacks or IAuthoredCheck)
            Made.Add(instance);
        return instance;
    }

    private object? Find(AuthoredToken reference, Type declared)
    {
        var id = reference.Text ?? "";
        var made = shared.GetValueOrDefault(id).Instance;
        if (made == null)
        {
            // The definition may come later in the file.
            var root = reference;
            while (root.Parent != null)
                root = root.Parent;
            if (Definition(root, id) is not { } definition)
                return Problem(reference, $"no object in this file has the \"$id\" \"{id}\"");
            if ((made = ReadObject(definition, declared)) == null)
                return null;
        }
        return declared.IsInstanceOfType(made) ? made : Problem(reference, $"\"{id}\" is a {made.GetType().Name}, no {declared.Name}");
    }

    private static AuthoredToken? Definition(AuthoredToken token, string id) =>
        token["$id"]?.Text == id ? token : token.Children.Select(child => Definition(child, id)).FirstOrDefault(found => found != null);
}
