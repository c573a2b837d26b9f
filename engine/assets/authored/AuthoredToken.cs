using Newtonsoft.Json;

namespace Trailvex.Engine;

/// <summary>
/// A value of an asset file with its place. The tree is as light as it can be, because starting the game reads
/// thousands of files.
/// </summary>
internal sealed class AuthoredToken
{
    private static readonly NameTable names = new();

    public required JsonToken Kind { get; init; }

    /// <summary>The text, number or truth value of a leaf.</summary>
    public object? Value { get; init; }

    /// <summary>The member's name; none for list entries and the root.</summary>
    public string? Name { get; init; }

    public int Line { get; init; }
    public AuthoredToken? Parent { get; private init; }
    public AuthoredToken? First { get; private set; }
    public AuthoredToken? Next { get; private set; }

    public bool IsObject => Kind == JsonToken.StartObject;
    public bool IsList => Kind == JsonToken.StartArray;
    public string? Text => Value as string;

    public IEnumerable<AuthoredToken> Children
    {
        get
        {
            for (var child = First; child != null; child = child.Next)
                yield return child;
        }
    }

    /// <summary>Where it stands in the file: <c>Actions[0].Amount</c>.</summary>
    public string Path
    {
        get
        {
            if (Parent == null)
                return "";
            if (Name == null)
                return $"{Parent.Path}[{Parent.Children.TakeWhile(child => child != this).Count()}]";
            return Parent.Parent == null ? Name : $"{Parent.Path}.{Name}";
        }
    }

    public AuthoredToken? this[string name]
    {
        get
        {
            for (var child = First; child != null; child = child.Next)
                if (child.Name == name)
                    return child;
            return null;
        }
    }

    /// <summary>Reads the whole text. Throws <see cref="AssetException"/> with the line when it is broken.</summary>
    public static AuthoredToken Parse(string file, string text)
    {
        using var json = new JsonTextReader(new StringReader(text)) { DateParseHandling = DateParseHandling.None, MaxDepth = 256, PropertyNameTable = names };
        try
        {
            ReadOn(json);
            var root = Read(json, null, null);
            if (ReadOn(json))
                throw new JsonReaderException("There is more text after the end.");
            return root.IsObject ? root : throw new JsonReaderException("An object is expected.");
        }
        catch (JsonReaderException broken)
        {
            throw new AssetException($"{file}:{json.LineNumber}: {broken.Message}", broken);
        }
    }

    /// <summary>As an error message shows it.</summary>
    public override string ToString() => Kind switch
    {
        JsonToken.StartObject => "an object",
        JsonToken.StartArray => "a list",
        JsonToken.Null => "null",
        _ => JsonConvert.ToString(Value),
    };

    private static AuthoredToken Read(JsonTextReader json, AuthoredToken? parent, string? name)
    {
        var token = new AuthoredToken { Kind = json.TokenType, Value = json.Value, Name = name, Line = json.LineNumber, Parent = parent };
        if (!token.IsObject && !token.IsList)
            return token;

        AuthoredToken? last = null;
        while (ReadOn(json) && json.TokenType is not (JsonToken.EndObject or JsonToken.EndArray))
        {
            string? member = null;
            if (token.IsObject)
            {
                member = (string)json.Value!;
                if (token[member] != null)
                    throw new JsonReaderException($"The member \"{member}\" stands twice in {(token.Path is { Length: > 0 } path ? path : "the file")}.");
                ReadOn(json);
            }
            var child = Read(json, token, member);
            if (last == null)
                token.First = child;
            else
                last.Next = child;
            last = child;
        }
        return token;
    }

    private static bool ReadOn(JsonTextReader json)
    {
        while (json.Read())
            if (json.TokenType != JsonToken.Comment)
                return true;
        return false;
    }

    /// <summary>Member names come again and again, so each is one string.</summary>
    private sealed class NameTable : JsonNameTable
    {
        private readonly DefaultJsonNameTable table = new();
        private readonly Lock gate = new();

        public override string? Get(char[] key, int start, int length)
        {
            if (table.Get(key, start, length) is { } known)
                return known;
            lock (gate)
                return table.Add(new string(key, start, length));
        }
    }
}
