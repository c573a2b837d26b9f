/*
 * Feeds malformed or foreign typed JSON to BaseJsonObject.FromTypedJson and checks that it gives
 * null and creates no class from outside the library. A refused text must leave an error entry and
 * an exception entry in the log, while valid JSON that is no record just reads as null. The last
 * test is the counterpart, with names that have to be accepted.
 */
namespace OskelShared.Tests;

public class HostileTextTests
{
    /// <summary>
    /// Names a real record class. Texts that begin with it get past the outer type, so the refusal
    /// must come from the member that follows.
    /// </summary>
    private const string Ticket = "\"$type\": \"OskelShared.Package.Model.Matchmaking.TicketAttributes, OskelShared\"";

    /// <summary>Counts its instances. Deserialization must never create one.</summary>
    public class Trap
    {
        /// <summary>
        /// Static and not reset between cases, so one created instance makes later cases fail too.
        /// </summary>
        public static int Made { get; private set; }

        public Trap() => Made++;
    }

    /// <summary>
    /// Pairs a case name with its text. In the strings that start with two dollar signs, double
    /// braces insert a value and single braces are JSON. The 100,000 open brackets must be refused
    /// by depth before they can exhaust the stack.
    /// </summary>
    public static TheoryData<string, string> Texts => new()
    {
        { "an unknown class", """{ "$type": "OskelShared.Package.Model.Nothing, OskelShared" }""" },
        { "a class of the platform", """{ "$type": "System.IO.FileInfo, System.Private.CoreLib", "fileName": "/etc/passwd" }""" },
        { "a class of another library", $$"""{ "$type": "{{typeof(Trap).FullName}}, OskelShared.Tests" }""" },
        { "a class without a library", """{ "$type": "System.Diagnostics.Process" }""" },
        {
            "a foreign class inside a generic one",
            $$"""{ "$type": "System.Collections.Generic.List`1[[{{typeof(Trap).FullName}}, OskelShared.Tests]], System.Private.CoreLib", "$values": [{}] }"""
        },
        { "a foreign class in a member of any kind", $$"""{ {{Ticket}}, "Nickname": { "$type": "{{typeof(Trap).FullName}}, OskelShared.Tests" } }""" },
        { "a class that doesn't fit its member", $$"""{ {{Ticket}}, "Nickname": { {{Ticket}} } }""" },
        { "a broken class name", """{ "$type": "List`1[[,, OskelShared" }""" },
        { "100,000 levels", $$"""{ {{Ticket}}, "Latencies": {{new string('[', 100_000)}}""" },
        { "a broken escape", $$"""{ {{Ticket}}, "ContentDefinitionId": "\u12G4" }""" },
        { "a text for a number", $$"""{ {{Ticket}}, "PlayerCount": "many" }""" },
        { "a number that is too large", $$"""{ {{Ticket}}, "PlayerCount": 99999999999999999999 }""" },
        { "an id used twice", $$"""{ "$id": "1", {{Ticket}}, "Nickname": { "$id": "1" } }""" },
        { "an unfinished text", $$"""{ {{Ticket}}, "PlayerCount": 1""" },
    };

    [Theory, MemberData(nameof(Texts))]
    public void Is_refused_with_a_logged_reason(string what, string text)
    {
        // Has to listen before the text is read, as earlier messages are not replayed.
        using var log = new EngineLogTail();

        Assert.Null(BaseJsonObject.FromTypedJson(text));

        Assert.Equal(0, Trap.Made);
        Assert.Contains(log.Entries, entry => entry.Kind == LogKind.Error && entry.Text.EndsWith(text));
        // The reason is a separate exception entry, next to the error that repeats the text.
        Assert.True(log.Entries.Any(entry => entry.Kind == LogKind.Exception), $"No reason was logged for {what}.");
    }

    /// <summary>
    /// In order: a JSON null, a bare number, an object without a type, and a type that is game data
    /// instead of a record.
    /// </summary>
    [Theory]
    [InlineData("null")]
    [InlineData("5")]
    [InlineData("""{ "PlayerCount": 1 }""")]
    [InlineData("""{ "$type": "OskelShared.Package.Core.GameDataTag, OskelShared" }""")]
    public void Json_that_is_not_a_record_reads_as_null(string text) => Assert.Null(BaseJsonObject.FromTypedJson(text));

    [Theory]
    [InlineData("System.Private.CoreLib")]
    [InlineData("mscorlib")]
    [InlineData("SYSTEM.PRIVATE.CORELIB")]
    public void The_core_library_has_a_name_on_each_platform(string library)
    {
        // The library name occurs three times, inside the type arguments and after them, and must
        // be resolved in each place.
        var map = $"System.Collections.Generic.Dictionary`2[[System.String, {library}],[System.Object, {library}]], {library}";
        var result = BaseJsonObject.FromTypedJson($$"""
            {
              "$type": "OskelShared.Package.Model.Multiplayer.Common.ServerCommandResult, OskelShared",
              "CustomProperties": { "$type": "{{map}}", "ClientUID": "7" }
            }
            """);

        Assert.Equal("7", Assert.IsType<Package.Model.Multiplayer.Common.ServerCommandResult>(result).CustomProperties!["ClientUID"]);
    }
}
