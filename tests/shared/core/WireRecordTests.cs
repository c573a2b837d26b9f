/*
 * Checks that records and values survive the typed JSON exchanged between peers. Reflection
 * supplies the types, RecordFiller makes an instance of each, and the text written before and
 * after a round trip must match. Separate cases fix the literal "$type" tags, so renaming or
 * moving one of those classes fails here. The tags hold class and assembly name without a version,
 * with a plus sign before a nested class and double brackets around a generic argument.
 */
namespace OskelShared.Tests;

public sealed class WireRecordTests : IDisposable
{
    private readonly TestContent content = new();

    public void Dispose() => content.Dispose();

    /// <summary>Every concrete record type, found by reflection.</summary>
    public static IEnumerable<TheoryDataRow<Type>> Records => typeof(BaseJsonObject).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(BaseJsonObject)) && type is { IsAbstract: false, IsGenericTypeDefinition: false })
        .Append(typeof(ServerCommandResult<PartyPlayerChangedReadyStatus>))
        .OrderBy(type => type.FullName)
        .Select(type => new TheoryDataRow<Type>(type));

    /// <summary>
    /// Reflection lists generic types only as open definitions, which can't be instantiated, so the
    /// list leaves them out and appends one closed command result by hand. A new generic record
    /// needs such an entry to be covered.
    /// </summary>
    [Theory, MemberData(nameof(Records))]
    public void A_record_comes_back_unchanged_from_typed_text(Type type)
    {
        var sent = BaseJsonObject.ToTypedJson(new RecordFiller().Make(type));
        var received = BaseJsonObject.FromTypedJson(sent);

        Assert.IsType(type, received);
        // Comparing texts instead of objects needs no equality on the records and also covers
        // nested members. It can't show a member that is missing from both texts.
        Assert.Equal(sent, received.ToTypedString());
    }

    /// <summary>Peers look for exactly these names.</summary>
    [Theory]
    [InlineData(typeof(SerializableValueContainer), "OskelShared.Package.Utils.SerializableValueContainer, OskelShared")]
    [InlineData(typeof(LobbyEndDetail), "OskelShared.Package.Model.Multiplayer.Common.LobbyEndDetail, OskelShared")]
    [InlineData(typeof(RunStatusDetail.Player), "OskelShared.Package.Model.Multiplayer.Common.RunStatusDetail+Player, OskelShared")]
    [InlineData(typeof(SetReadyStatus), "OskelShared.Package.Model.Multiplayer.Party.SetReadyStatus, OskelShared")]
    [InlineData(typeof(SetPartyMissionAreaIdRequest), "OskelShared.Package.Model.Matchmaking.Party.SetPartyMissionAreaIdRequest, OskelShared")]
    [InlineData(
        typeof(ServerCommandResult<PartyPlayerChangedReadyStatus>),
        "OskelShared.Package.Model.Multiplayer.Common.ServerCommandResult`1[[OskelShared.Package.Model.Multiplayer.Party.PartyPlayerChangedReadyStatus, "
        + "OskelShared]], OskelShared")]
    public void A_record_is_tagged_with_its_class(Type type, string tag) =>
        Assert.StartsWith($"{{\n  \"$id\": \"1\",\n  \"$type\": \"{tag}\"", BaseJsonObject.ToTypedJson(new RecordFiller().Make(type)).ReplaceLineEndings("\n"));

    /// <summary>Every value that an author can place in an objective.</summary>
    public static IEnumerable<TheoryDataRow<Type>> Values => typeof(IValue).Assembly.GetTypes()
        .Where(type => type.IsAssignableTo(typeof(IValue)) && type is { IsAbstract: false, IsGenericTypeDefinition: false })
        .OrderBy(type => type.FullName)
        .Select(type => new TheoryDataRow<Type>(type));

    /// <summary>
    /// The value sits in a member declared as an interface, so the reader can learn its concrete
    /// class only from the tag inside the message.
    /// </summary>
    [Theory, MemberData(nameof(Values))]
    public void A_value_travels_inside_an_objective_message(Type type)
    {
        var sent = BaseJsonObject.ToTypedJson(new EnemyObjectiveDetail { MissionPointsValue = (IValue)new RecordFiller().Make(type) });
        var received = Assert.IsType<EnemyObjectiveDetail>(BaseJsonObject.FromTypedJson(sent));

        // The type is checked on its own, so a failure names the wrong class directly instead of
        // showing two long texts that differ.
        Assert.IsType(type, received.MissionPointsValue);
        Assert.Equal(sent, received.ToTypedString());
    }
}
