/*
 * Checks that "$type" tags can create nothing but the binder's closed set of known types. The main
 * test puts a tag for each type of the shared assembly into each tagged place of the server
 * commands and compares refusal with membership in the set. Others check what the set excludes,
 * that known parts can't be combined into new generics or arrays, that tag text isn't retained,
 * and that the tags in the game's content are readable.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Newtonsoft.Json;

namespace OskelShared.Tests;

/// <summary>Which types a "$type" tag can instantiate.</summary>
public sealed partial class WireTypeTests : IDisposable
{
    private static readonly CustomSerializationTypesWithDefaultFallbackBinder binder = new();

    private readonly TestContent content = GameContent.Register();

    private static IReadOnlySet<Type> Known => CustomSerializationTypesWithDefaultFallbackBinder.KnownTypes;

    public void Dispose() => content.Dispose();

    [Fact]
    public void No_tag_in_any_place_of_any_command_creates_something_outside_the_closed_set()
    {
        var types = typeof(BaseJsonObject).Assembly.GetTypes();
        var places = types.Where(type => type.IsSubclassOf(typeof(BaseServerCommand))).SelectMany(PlacesIn).ToList();
        var problems = new List<string>();

        // An open generic can't be created from a tag, so a simple one is closed with string
        // first.
        foreach (var type in types.Select(CloseWithText))
            foreach (var (before, after) in places)
            {
                var failure = Record.Exception(() => BaseJsonObject.FromTypedJson<BaseServerCommand>(before + TagOf(type) + after));
                // Only the binder's own refusal counts. A known type may still fail for another
                // reason, such as not fitting the member, and that is no problem here.
                var isRefused = failure?.InnerException?.Message.StartsWith("A message can't name", StringComparison.Ordinal) == true;
                // Equal flags mean a mismatch: either a known type was refused or an unknown one
                // was let through.
                if (isRefused == Known.Contains(type))
                    problems.Add($"{type} is {(isRefused ? "" : "not ")}refused after {before}");
            }

        // Without a place the loop would check nothing and the test would pass emptily.
        Assert.NotEmpty(places);
        Problems.AssertNone(problems);
    }

    /// <summary>
    /// The check covers subtypes as well, because it asks whether a known type can be assigned to
    /// the given kind.
    /// </summary>
    [Theory]
    [InlineData(typeof(Delegate))]
    [InlineData(typeof(Exception))]
    [InlineData(typeof(Attribute))]
    [InlineData(typeof(IGameContext))]
    [InlineData(typeof(ICharacterContext))]
    [InlineData(typeof(SharedServices))]
    [InlineData(typeof(ScopedHolder<string>))]
    public void The_set_holds_nothing_that_runs_the_game(Type kind) => Assert.DoesNotContain(Known, kind.IsAssignableFrom);

    [Theory]
    [InlineData(typeof(Dictionary<string, Dictionary<int, Guid>>))]
    [InlineData(typeof(ServerCommandResult<ServerCommandResult<SuccessVoid>>))]
    [InlineData(typeof(Nickname[]))]
    public void A_tag_can_not_combine_types_anew(Type type)
    {
        // Writing such a name works, so the exception below comes from reading it back.
        binder.BindToName(type, out var module, out var name);

        Assert.Throws<JsonSerializationException>(() => binder.BindToType(module, name!));
    }

    [Fact]
    public void The_spelling_of_a_tag_is_not_kept()
    {
        var spelling = Resolve();
        GC.Collect();

        Assert.False(spelling.IsAlive);

        // Inlining would let a local of the caller keep the string alive through the collection.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference Resolve()
        {
            // Built at run time, because a literal could be kept alive by the runtime. It stands
            // in the assembly's place, and the type is still resolved, so the name alone decides
            // here.
            var library = new string('x', 1000);
            Assert.Equal(typeof(Dictionary<string, object>), binder.BindToType(library, typeof(Dictionary<string, object>).ToString()));
            return new(library);
        }
    }

    [Fact]
    public void Every_tag_in_the_games_content_can_be_read()
    {
        var tags = content.GetAllOfType<GameData>().SelectMany(data => Tag().Matches(BaseJsonObject.ToTypedJson(data))).Select(tag => tag.Value).ToHashSet();

        Assert.NotEmpty(tags);
        // Tags are compared as exact text, so a type that is known under a different spelling
        // would be listed too.
        Problems.AssertNone(tags.Except(Known.Select(TagOf)));
    }

    /// <summary>The text of a command before and after each of its tags; one of them stands in a member that takes any object.</summary>
    private static IEnumerable<(string Before, string After)> PlacesIn(Type type)
    {
        // A filled command may have no member of type object, so a custom property adds one, where
        // any type would fit and the binder alone can refuse.
        var command = (BaseServerCommand)new RecordFiller().Make(type);
        command.CustomProperties = new() { ["any"] = Nickname.Default };
        var text = command.ToTypedString();
        return Tag().Matches(text).Select(tag => (text[..tag.Index], text[(tag.Index + tag.Length)..]));
    }

    /// <summary>
    /// Closes a generic with one unconstrained parameter; other types come back unchanged,
    /// including generics that string might not satisfy.
    /// </summary>
    private static Type CloseWithText(Type type) =>
        type.IsGenericTypeDefinition && type.GetGenericArguments() is [var only] && only.GetGenericParameterConstraints() is []
        && only.GenericParameterAttributes == GenericParameterAttributes.None
            ? type.MakeGenericType(typeof(string))
            : type;

    private static string TagOf(Type type)
    {
        binder.BindToName(type, out var module, out var name);
        return $"{name}, {module}";
    }

    /// <summary>
    /// The lookbehind keeps the key and the opening quote out of the match, so its index and length
    /// cut out exactly the tag.
    /// </summary>
    [GeneratedRegex("""(?<="\$type": ")[^"]*""")]
    private static partial Regex Tag();
}
