/*
 * Checks the validation rules that request records carry as attributes, run through
 * CustomValidator. A table pairs requests with the first failure expected, and further tests cover
 * nested members, misconfigured rules and the rules of the concrete records in the shared
 * assembly. Rules that look up content depend on the mission areas registered by the content
 * field, which is disposed after the test.
 */
namespace OskelShared.Tests;

public sealed class ValidationTests : IDisposable
{
    /// <summary>
    /// Well formed as a guid but not registered as content, so it passes format checks and fails
    /// existence checks.
    /// </summary>
    private const string Unknown = "00000000-0000-0000-0000-000000000000";
    private const string ClosedArea = "11111111-1111-1111-1111-111111111111";
    private const string OpenArea = "22222222-2222-2222-2222-222222222222";

    /// <summary>
    /// One disabled and one enabled area let the table tell an area that exists from one that may
    /// be used.
    /// </summary>
    private readonly TestContent content = new(new MissionArea { Id = ClosedArea, Enabled = false }, new MissionArea { Id = OpenArea, Enabled = true });

    public void Dispose() => content.Dispose();

    /// <summary>
    /// The text is the expected first message, and null means that the request is valid. Some
    /// messages carry an error code before a bar, others are bare text, and the comparison covers
    /// both forms exactly. Limits are tested at their edges: page size 24 fails and 250 passes,
    /// while a baseline pace of 0 fails and 0.1 passes. An unknown match id passes because only its
    /// format is checked.
    /// </summary>
    public static TheoryData<object, string?> Requests => new()
    {
        { new CraftingRequest { RecipeId = "recipe" }, "InvalidParams|Invalid recipe id." },
        { new CraftingRequest { RecipeId = Unknown }, "ContentNotFound|Recipe not found." },
        { new GetMatchByIdRequest(), "InvalidParams|Invalid match id." },
        { new GetMatchByIdRequest { MatchId = "" }, "InvalidParams|Invalid match id." },
        { new GetMatchByIdRequest { MatchId = Unknown }, null },
        { new StartNewPartyRequest(), null },
        { new StartNewPartyRequest { MissionAreaId = OpenArea }, null },
        { new StartNewPartyRequest { MissionAreaId = ClosedArea }, "Invalid mission area id." },
        { new StartNewPartyRequest { MissionAreaId = Unknown }, "InvalidParams|Invalid mission area id." },
        { new GetPartyDetailsRequest(), "PartyCode is required." },
        { new SetPartyMissionAreaIdRequest { PartyCode = "ABCDEO" }, "InvalidParams|PartyCode is invalid." },
        { Join(), null },
        { Join(request => request.RunType = ScheduledRunType.UNKNOWN), "InvalidParams|Invalid run type." },
        { Join(request => request.Nickname = null), "Invalid nickname specified." },
        { Join(request => request.Nickname = new Nickname("Fox", "")), "Invalid nickname specified." },
        { Join(request => request.AdditionalPlayers = [Member("a"), Member("")]), "Invalid party member id." },
        { Join(request => request.AdditionalPlayers = [Member("a"), null!]), "InvalidParams|Invalid party member id." },
        { Join(request => request.MissionAreaId = Unknown), "ContentNotFound|Invalid mission area id." },
        { new InviteFriendToMissionCommand(null), "Missing title player id of the player to invite." },
        { new PlayerRelationshipListRequest { PageSize = 24 }, "Page size must be between 25 and 250." },
        { new PlayerRelationshipListRequest { PageSize = 250 }, null },
        { new PlayerRelationshipListRequest { PageSize = uint.MaxValue }, "Page size must be between 25 and 250." },
        { new LookupPlayerProfileRequest(), null },
        {
            new LookupPlayerProfileRequest { IncludeAdditionalStatistics = [Unknown, "runs"] },
            "InvalidParams|One or more statistic definition ids in IncludeAdditionalStatistics were not valid guids."
        },
        { new UpdatePlayerProfileSettingsRequest { NumRunsSincePaceCalibration = 0 }, null },
        { new UpdatePlayerProfileSettingsRequest { BaselinePaceKmh = 0 }, "Baseline pace must be >0 when specified." },
        { new UpdatePlayerProfileSettingsRequest { BaselinePaceKmh = 0.1f }, null },
    };

    [Theory, MemberData(nameof(Requests))]
    public void The_first_broken_rule_of_a_request_is_told(object request, string? failure)
    {
        Assert.Equal(failure is null, CustomValidator.TryValidateObject(request, out var results));
        // Only the first message is compared, so the order in which rules run matters when a
        // request breaks several. A valid request has no results, which gives null on both sides.
        Assert.Equal(failure, results.FirstOrDefault()?.ErrorMessage);
    }

    private class Outer
    {
        /// <summary>
        /// The first part is valid and the second has no Id, so the reported path must carry index
        /// 1, as in Parts[1].Id.
        /// </summary>
        [ValidateObject] public List<Inner> Parts = [new() { Id = Unknown }, new()];
    }

    private class Inner
    {
        [MustBeValidGuid] public string? Id { get; set; }
    }

    private class Careless
    {
        /// <summary>
        /// The rule names a method that the class lacks, which must raise an exception when the
        /// object is validated instead of passing silently.
        /// </summary>
        [ValidationMethod("Missing")] public int Number { get; set; }
    }

    [Fact]
    public void A_rule_without_a_text_names_the_nested_member()
    {
        Assert.False(CustomValidator.TryValidateObject(new Outer(), out var results));
        Assert.Equal("InvalidParams|Value for Parts[1].Id was invalid.", Assert.Single(results).ErrorMessage);
    }

    [Fact]
    public void Rules_that_can_never_work_say_so()
    {
        Assert.Contains(
            "method named Missing in class Careless",
            Assert.Throws<ApplicationException>(() => CustomValidator.TryValidateObject(new Careless(), out _)).Message);
        // Here the mistake is caught earlier, in the attribute's constructor, because string is
        // not a content type.
        Assert.Contains(
            "must inherit from OskelShared.Package.Core.GameData",
            Assert.Throws<ArgumentException>(() => new GameDataExistsAttribute(typeof(string))).Message);
    }

    /// <summary>Runs every record's validation rules, which throw if they name a member that doesn't exist.</summary>
    [Fact]
    public void Every_request_can_be_validated()
    {
        // Abstract and generic types are left out because they can't be instantiated as they
        // stand.
        var records = typeof(BaseJsonObject).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(BaseJsonObject)) && type is { IsAbstract: false, IsGenericType: false });
        // The verdict is ignored, since filled-in values may well break a rule; the test fails
        // only if validation throws.
        foreach (var type in records)
            CustomValidator.TryValidateObject(new RecordFiller().Make(type), out _);
    }

    /// <summary>
    /// Builds a request that passes every rule, so a row that changes one member shows the failure
    /// of that member alone.
    /// </summary>
    private static JoinMatchRequest Join(Action<JoinMatchRequest>? change = null)
    {
        var request = new JoinMatchRequest { RunType = ScheduledRunType.BATTLE, Nickname = Nickname.Default };
        change?.Invoke(request);
        return request;
    }

    private static JoinMatchRequest.AdditionalPlayer Member(string id) => new() { TitlePlayerId = id, Nickname = Nickname.Default };
}
