/*
 * Parses a file's bytes into a tree of tokens that remember where they stood. Parse drives the
 * JSON reader and the recursive Read, which links each container's children through First and
 * Next. Forms then walk the tree, while Path and LineOf work out a readable position only when a
 * problem is reported. Links are set during parsing and can't be changed from outside afterwards.
 */
using System.Numerics;
using System.Text;
using System.Text.Json;

namespace Trailvex.Engine;

/// <summary>A JSON value of an asset file with its position. Kept lightweight because startup reads thousands of files.</summary>
internal sealed class AuthoredToken
{
    public required JsonTokenType Kind { get; init; }

    /// <summary>The string, number or boolean of a leaf.</summary>
    public object? Value { get; init; }

    /// <summary>The member's name; null for list entries and the root.</summary>
    public string? Name { get; init; }

    /// <summary>The byte offset in the file.</summary>
    public int Start { get; init; }

    public AuthoredToken? Parent { get; private init; }
    public AuthoredToken? First { get; private set; }
    public AuthoredToken? Next { get; private set; }

    public bool IsObject => Kind == JsonTokenType.StartObject;
    public bool IsList => Kind == JsonTokenType.StartArray;
    /// <summary>
    /// Null for anything but a string, so callers use it to test for one as well.
    /// </summary>
    public string? Text => Value as string;

    public IEnumerable<AuthoredToken> Children
    {
        get
        {
            for (var child = First; child != null; child = child.Next)
                yield return child;
        }
    }

    /// <summary>The JSON path: <c>Actions[0].Amount</c>.</summary>
    public string Path
    {
        get
        {
            if (Parent == null)
                return "";
            // The index isn't stored but counted from the siblings before this one: the third
            // entry gives [2].
            if (Name == null)
                return $"{Parent.Path}[{Parent.Children.TakeWhile(child => child != this).Count()}]";
            return Parent.Parent == null ? Name : $"{Parent.Path}.{Name}";
        }
    }

    /// <summary>
    /// Null means that the member is absent; a member given as null returns a token of kind Null.
    /// List entries have no name, so a list never matches.
    /// </summary>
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
    public static AuthoredToken Parse(string file, ReadOnlySpan<byte> text)
    {
        // The JSON reader rejects a byte order mark, so it is cut off first. MaxDepth also bounds
        // the recursion in Read.
        var json = new Utf8JsonReader(WithoutMark(text), new() { CommentHandling = JsonCommentHandling.Skip, MaxDepth = 256 });
        try
        {
            json.Read();
            var root = Read(ref json, null, null);
            // Nothing may follow the root: this extra step makes the JSON reader throw if
            // something does.
            json.Read();
            return root.IsObject ? root : throw new AssetException($"{file}:1: an object is expected, not {root}");
        }
        catch (JsonException broken)
        {
            // The JSON reader's own errors carry a line counted from zero. The error for a
            // repeated member has no line and passes its offset in the whole text as the byte
            // position, from which LineOf counts. The split cuts off the position that the JSON
            // reader appends to its messages.
            var line = broken.LineNumber + 1 ?? LineOf(text, (int)broken.BytePositionInLine!);
            throw new AssetException($"{file}:{line}: {broken.Message.Split(" LineNumber:")[0]}", broken);
        }
    }

    /// <summary>
    /// Token offsets count from after the byte order mark, so it is skipped here too. With one line
    /// break before the offset the result is 2.
    /// </summary>
    public static int LineOf(ReadOnlySpan<byte> text, int start) => 1 + WithoutMark(text)[..start].Count((byte)'\n');

    /// <summary>Skips a UTF-8 byte order mark.</summary>
    public static ReadOnlySpan<byte> WithoutMark(ReadOnlySpan<byte> text) => text.StartsWith(Encoding.UTF8.Preamble) ? text[3..] : text;

    /// <summary>Describes the token for error messages.</summary>
    public override string ToString() => Value switch
    {
        string text => $"\"{text}\"",
        bool truth => truth ? "true" : "false",
        null => IsObject ? "an object" : IsList ? "a list" : "null",
        _ => Value.ToString()!,
    };

    /// <summary>
    /// Expects the JSON reader on the value's first token and leaves it on the last: the leaf
    /// itself, or the closing bracket. The caller's next step therefore reaches the next sibling. A
    /// member's Start is that of its value, not of its name.
    /// </summary>
    private static AuthoredToken Read(ref Utf8JsonReader json, AuthoredToken? parent, string? name)
    {
        var token = new AuthoredToken { Kind = json.TokenType, Value = ValueOf(ref json), Name = name, Start = (int)json.TokenStartIndex, Parent = parent };
        if (!token.IsObject && !token.IsList)
            return token;

        AuthoredToken? last = null;
        while (json.Read() && json.TokenType is not (JsonTokenType.EndObject or JsonTokenType.EndArray))
        {
            string? member = null;
            if (token.IsObject)
            {
                member = json.GetString()!;
                // Children are linked as soon as they are read, so this finds any earlier member
                // of the same name.
                if (token[member] != null)
                    throw new JsonException(
                        $"{(token.Path is { Length: > 0 } path ? $"{path}." : "")}{member} stands there twice", null, null, json.TokenStartIndex);
                json.Read();
            }
            var child = Read(ref json, token, member);
            if (last == null)
                token.First = child;
            else
                last.Next = child;
            last = child;
        }
        return token;
    }

    /// <summary>
    /// 7 becomes a long, 7.0 and 7e0 become doubles, and a whole number beyond the range of long
    /// becomes a BigInteger. Null, objects and lists all give null and differ only in Kind.
    /// </summary>
    private static object? ValueOf(ref Utf8JsonReader json) => json.TokenType switch
    {
        JsonTokenType.String => json.GetString(),
        JsonTokenType.True => true,
        JsonTokenType.False => false,
        JsonTokenType.Number when json.ValueSpan.IndexOfAny((byte)'.', (byte)'e', (byte)'E') >= 0 => json.GetDouble(),
        JsonTokenType.Number => json.TryGetInt64(out var number) ? number : BigInteger.Parse(Encoding.ASCII.GetString(json.ValueSpan)),
        _ => null,
    };
}
