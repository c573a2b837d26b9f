/*
 * Checks how social and service records are read from JSON and written back, and when two of them
 * are equal. BaseJsonObject.FromJson builds the records, and ToString gives the JSON that is
 * compared character for character. The content fixture holds the asset that an id in the JSON
 * refers to, so the asset is added before its id is read.
 */
namespace OskelShared.Tests;

public sealed class SocialRecordTests : IDisposable
{
    private readonly TestContent content = new();

    public void Dispose() => content.Dispose();

    [Fact]
    public void The_data_of_a_push_message_names_its_screen()
    {
        var link = content.Add(new DeepLink());
        var read = BaseJsonObject.FromJson<MissionInvitationPushNotificationData>($$"""{ "linkId": "{{link.Id}}", "partyCode": "ABCDEF" }""")!;
        Assert.Equal((link, "ABCDEF"), (read.DeepLink, read.PartyCode));
        Assert.Equal($$"""{"partyCode":"ABCDEF","linkId":"{{link.Id}}"}""", new MissionInvitationPushNotificationData(link, "ABCDEF").ToString());

        // Missing keys give empty strings rather than null, while the link, with no id to look up,
        // is null.
        read = BaseJsonObject.FromJson<MissionInvitationPushNotificationData>("{}")!;
        Assert.Equal(("", "", null), (read.DeepLinkId, read.PartyCode, read.DeepLink));
    }

    [Fact]
    public void Empty_invitations_are_dropped()
    {
        var response = BaseJsonObject.FromJson<ListMissionInvitesResponse>("""{ "Invitations": [{ "PartyCode": "A" }, null, { "PartyCode": "B" }] }""")!;
        Assert.Equal(["A", "B"], response.Invitations.Select(invitation => invitation.PartyCode));
    }

    [Fact]
    public void The_attributes_of_a_ticket_leave_out_what_is_missing() =>
        Assert.Equal(
            """{"PlayerCount":1,"Latencies":[{"region":"North","latency":40}]}""",
            new TicketAttributes { Latencies = [new("North", 40)] }.ToString());

    [Fact]
    public void Rows_of_one_player_are_equal()
    {
        PlayerRelationshipDetail row = new() { TitlePlayerId = "a" }, other = new PlayerRelationshipResponse { TitlePlayerId = "a" };
        // The set holds a single row only if Equals and GetHashCode agree between the base type
        // and the derived one.
        Assert.Single(new HashSet<PlayerRelationshipDetail> { row, other });
        Assert.NotEqual(row, new PlayerRelationshipDetail { TitlePlayerId = "A" });
    }

    [Fact]
    public void An_imported_item_has_two_names() =>
        Assert.Equal("i1", BaseJsonObject.FromJson<ImportNftContextRequest>("""{ "ItemInstanceId": "i1" }""")!.ObjectId);
}
