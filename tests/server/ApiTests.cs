/*
 * Tests what the service does around its functions: tickets, bans, rate limits, repeated requests,
 * and the refusal of foreign, oversized or malformed ones. Ordinary calls go through a TestPlayer,
 * which gives the answer or its error code. Send builds the HTTP request by hand where the body,
 * content type or a header has to be unusual, and one test writes to a socket itself. The service
 * and its clock are shared, so tests that need a player create a new one.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using log4net.Core;

namespace Trailvex.Server.Tests;

public sealed class ApiTests(ServiceTest.Shared shared) : ServiceTest(shared)
{
    private static readonly HttpClient http = new();

    [Fact]
    public async Task Only_a_valid_session_ticket_is_accepted()
    {
        var ada = await Service.NewPlayer();
        var ticket = ada.Ticket;

        // An empty ticket counts as missing and has another code than one that is present but
        // unknown.
        ada.Ticket = "";
        Assert.Equal((PlayFabErrorCode.InvalidParams, "Missing session ticket"), await Refused());
        ada.Ticket = "wrong";
        Assert.Equal((PlayFabErrorCode.InvalidSessionTicket, "Invalid session ticket"), await Refused());

        ada.Ticket = ticket;
        // Each use renews the ticket: the call after 23 hours succeeds, and the 24 hours that end
        // it count from that call, 47 hours after the start.
        Clock.Advance(TimeSpan.FromHours(23));
        await ada.Call<GetQuestLinesResponse>("GetQuestLines");
        Clock.Advance(TimeSpan.FromHours(24));
        Assert.Equal((PlayFabErrorCode.InvalidSessionTicket, "Invalid session ticket"), await Refused());

        async Task<(PlayFabErrorCode, string?)> Refused()
        {
            var (code, message, _) = await ada.Try<object>("GetQuestLines");
            return (code, message);
        }
    }

    [Fact]
    public async Task A_ticket_ends_after_thirty_days_of_use()
    {
        var ada = await Service.NewPlayer();
        // Pauses of 23.9 hours keep the ticket from ending for lack of use, so that only its total
        // age can end it.
        for (var day = 1; day < 30; day++)
        {
            Clock.Advance(TimeSpan.FromHours(23.9));
            Assert.Equal(PlayFabErrorCode.Success, await ada.CodeOf("GetQuestLines"));
        }

        Clock.Advance(TimeSpan.FromHours(23.9));
        Assert.Equal(PlayFabErrorCode.Success, await ada.CodeOf("GetQuestLines"));
        // Thirty pauses make 717 hours, and these three make 720, which is thirty days. The ticket
        // ends although it was used three hours ago.
        Clock.Advance(TimeSpan.FromHours(3));

        Assert.Equal(PlayFabErrorCode.InvalidSessionTicket, await ada.CodeOf("GetQuestLines"));
    }

    [Fact]
    public async Task Another_players_wallet_inventory_and_settings_are_withheld()
    {
        var (ada, eve) = (await Service.NewPlayer(), await Service.NewPlayer());

        var own = await ProfileOf(ada);
        var others = await ProfileOf(eve);

        Assert.Equal((true, true, ada.Id), (own.Assets != null, own.PlayerSettings != null, own.TitlePlayerId));
        Assert.Equal((false, false, eve.Id), (others.Assets != null, others.PlayerSettings != null, others.TitlePlayerId));

        // Ada asks for both profiles with the same flags, so what is missing from Eve's was
        // withheld by the service and not left out of the request.
        Task<LookupPlayerProfileResponse> ProfileOf(TestPlayer player) => ada.Call<LookupPlayerProfileResponse>(
            "LookupPlayerProfile",
            new LookupPlayerProfileRequest { TitlePlayerId = player.Id, IncludeAssets = true, IncludeSettings = true });
    }

    [Fact]
    public async Task Only_a_players_last_answers_are_kept_for_a_retry()
    {
        var ada = await Service.NewPlayer();
        for (var i = 0; i < 60; i++)
        {
            // The clock moves before each call, so the answers differ in age and it is clear which
            // are the last.
            Clock.Advance(TimeSpan.FromSeconds(1));
            var change = new UpdatePlayerProfileSettingsRequest { NumRunsSincePaceCalibration = i };
            await ada.Call<PlayerProfileSettingsDetail>("UpdatePlayerSettings", change, requestId: $"{i}");
        }

        var kept = Service.World.Database.Read(sql => sql.Query("SELECT request FROM answers WHERE player = $1", row => row.GetString(0), ada.Id));
        // Of the requests 0 to 59, the last 50 remain, which are 10 to 59. All have two digits, so
        // sorting them as text gives the order of the numbers.
        Assert.Equal(Enumerable.Range(10, 50).Select(i => $"{i}"), kept.Order());
    }

    [Fact]
    public async Task A_ban_holds_at_once()
    {
        var eve = await Service.NewPlayer();
        // Written straight to the database while Eve's session is open. Her next call is refused,
        // so a ban does not wait for the ticket to end, and a new login does not get round it.
        Service.World.Database.Write(sql => sql.Execute("UPDATE accounts SET banned_until = $2 WHERE player = $1", eve.Id, Clock.GetUtcNow().AddDays(1)));

        Assert.Equal(PlayFabErrorCode.AccountBanned, await eve.CodeOf("GetQuestLines"));
        Assert.Equal(
            PlayFabErrorCode.AccountBanned,
            (await eve.Operate<LoginResult>("LoginWithAndroidDeviceID", new LoginWithAndroidDeviceIDRequest { AndroidDeviceId = eve.Device })).Code);
    }

    /// <summary>
    /// Each refused case differs in one thing from the accepted one at the end: a foreign origin, a
    /// foreign host, or a content type that browsers let a page send to another site without asking
    /// first.
    /// </summary>
    [Theory]
    [InlineData("application/json", "Origin", "https://example.org", HttpStatusCode.Forbidden)]
    [InlineData("application/json", "Host", "example.org", HttpStatusCode.Forbidden)]
    [InlineData("application/x-www-form-urlencoded", null, null, HttpStatusCode.Forbidden)]
    [InlineData("text/plain", null, null, HttpStatusCode.Forbidden)]
    [InlineData("application/json", null, null, HttpStatusCode.OK)]
    public async Task Requests_from_web_pages_are_rejected(string contentType, string? header, string? value, HttpStatusCode status)
    {
        var ada = await Service.NewPlayer();

        Assert.Equal(status, (await Send(ada, "/function/GetQuestLines", "{}", contentType, header, value)).StatusCode);
    }

    [Theory]
    [InlineData("trail-pc", HttpStatusCode.OK)]
    [InlineData("other-pc", HttpStatusCode.Forbidden)]
    public async Task A_public_name_is_known_in_any_case(string host, HttpStatusCode status)
    {
        await using var service = await TestService.Start(options => options with { PublicAddress = "Trail-PC" });
        // The request still goes to the service's real address; only the Host header carries the
        // name under test.
        using var request = new HttpRequestMessage(HttpMethod.Get, new Uri(service.Address, "/terms")) { Headers = { Host = host } };

        Assert.Equal(status, (await http.SendAsync(request)).StatusCode);
    }

    [Fact]
    public async Task The_version_can_be_asked_for_with_a_web_form()
    {
        // Other functions refuse this content type, as the test above shows; asking for the
        // version is the exception.
        var form = new FormUrlEncodedContent(new Dictionary<string, string> { ["FunctionName"] = "CurrentServerVersion" });

        var answer = await http.PostAsync(new Uri(Service.Address, "/function/CurrentServerVersion"), form);

        Assert.Contains(Service.Options.Version, await answer.Content.ReadAsStringAsync());
    }

    [Fact]
    public async Task What_is_too_large_or_too_deep_is_refused_and_the_next_call_answered()
    {
        var ada = await Service.NewPlayer();

        // The body is only spaces, so it is refused for its size and not for its content.
        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, (await Send(ada, "/function/GetQuestLines", new string(' ', 300_000))).StatusCode);
        // With 10,000 characters this is well within the size limit, so it is the 5,000 levels
        // that are refused.
        var deep = new string('[', 5_000) + new string(']', 5_000);
        Assert.Contains("\"Code\":1000", await (await Send(ada, "/function/GetQuestLines", deep)).Content.ReadAsStringAsync());
        // This body breaks off before its closing brace.
        Assert.Contains("\"Code\":1000", await (await Send(ada, "/function/GetQuestLines", "{\"QuestLineIds\":7")).Content.ReadAsStringAsync());
        Assert.Equal(PlayFabErrorCode.InvalidRequest, await ada.CodeOf("DropTables"));
        Assert.Equal(
            HttpStatusCode.RequestEntityTooLarge,
            (await Send(ada, "/mail/recover", "password=" + new string('a', 300_000), "application/x-www-form-urlencoded")).StatusCode);

        // The same player is served normally afterwards, so none of the refusals above left the
        // service stuck.
        await ada.Call<GetQuestLinesResponse>("GetQuestLines");
    }

    /// <summary>
    /// The bodies are valid JSON whose parts have the wrong kind. ActionsTypedJson is a string that
    /// holds JSON itself, so its errors show only when that inner text is read.
    /// </summary>
    [Theory]
    [InlineData("GetQuestLines", """{"$type":{}}""")]
    [InlineData("GetQuestLines", """{"$type":[]}""")]
    [InlineData("RegisterStepCountSamples", """{"SessionTicket":"TICKET","Samples":[null]}""")]
    [InlineData("ApplyActionsToCurrentMap", """{"ActionsTypedJson":"[null]"}""")]
    [InlineData("ApplyActionsToCurrentMap", """{"ActionsTypedJson":"[{\"$type\":{}}]"}""")]
    public async Task A_malformed_request_has_invalid_parameters(string function, string body)
    {
        var ada = await Service.NewPlayer();

        // Attribute arguments are constants, so the body holds a placeholder for the ticket, which
        // is known only now.
        var answer = await Send(ada, $"/function/{function}", body.Replace("TICKET", ada.Ticket));

        Assert.Contains("\"Code\":1000", await answer.Content.ReadAsStringAsync());
    }

    [Theory]
    [InlineData("OPTIONS *", "text/plain", 0, 404)]
    [InlineData("POST /mail/recover", "application/x-www-form-urlencoded", 2000, 400)]
    [InlineData("POST /mail/recover", "multipart/form-data", 1, 400)]
    [InlineData("POST /mail/recover", "multipart/form-data; boundary=missing", 1, 400)]
    public async Task An_odd_request_is_refused_without_an_error_in_the_log(string line, string contentType, int fields, int status)
    {
        // Listens before the request is sent, so that an error logged while answering is not
        // missed.
        using var log = new ServiceLog();
        using var client = new TcpClient("127.0.0.1", Service.Address.Port);
        // Gives "f0=1&f1=1" for two fields and an empty body for none. The text is ASCII, so its
        // length in characters is also the content length in bytes.
        var body = string.Join('&', Enumerable.Range(0, fields).Select(field => $"f{field}=1"));

        await client.GetStream().WriteAsync(Encoding.ASCII.GetBytes(
            $"{line} HTTP/1.1\r\nHost: localhost\r\nContent-Type: {contentType}\r\nContent-Length: {body.Length}\r\n\r\n{body}"));

        // Reads just the status line, since the connection may stay open and reading to the end
        // would then wait.
        Assert.StartsWith($"HTTP/1.1 {status}", await new StreamReader(client.GetStream()).ReadLineAsync());
        Assert.Empty(log.At(Level.Error));
    }

    [Fact]
    public async Task A_repeated_call_has_one_effect()
    {
        var ada = await Service.NewPlayer();
        // Enough experience for two levels, so a repeated call that took effect again would show
        // as level 3.
        await ada.Live(player => player.RewardPlayerExp(1000, ""));

        var first = await ada.Call<PlayerLevelUpResponse>("UpgradePlayerLevel", requestId: "lost");
        // The same request id gets the first answer again. Only the new id further down raises the
        // level once more.
        var second = await ada.Call<PlayerLevelUpResponse>("UpgradePlayerLevel", requestId: "lost");
        Assert.Equal((2, 2), (first.NewPlayerLevel, second.NewPlayerLevel));
        Assert.Equal(2, await ada.Look(player => player.PlayerLevel));

        await ada.Call<PlayerLevelUpResponse>("UpgradePlayerLevel", requestId: "next");
        Assert.Equal(3, await ada.Look(player => player.PlayerLevel));
    }

    [Fact]
    public async Task Calls_are_rate_limited()
    {
        var ada = await Service.NewPlayer();
        // The test's clock stands still during the loop, so the calls count as made at one moment:
        // 100 pass and the next is refused. Five seconds later there is room again.
        for (var i = 0; i < 100; i++)
            Assert.Equal(PlayFabErrorCode.Success, await ada.CodeOf("ListCurrentMissionAreas"));

        Assert.Equal(PlayFabErrorCode.ServiceUnavailable, await ada.CodeOf("ListCurrentMissionAreas"));
        Clock.Advance(TimeSpan.FromSeconds(5));
        Assert.Equal(PlayFabErrorCode.Success, await ada.CodeOf("ListCurrentMissionAreas"));
    }

    /// <summary>The client in the same process drops its content when it restarts.</summary>
    [Fact]
    public async Task The_service_has_its_own_content()
    {
        var ada = await Service.NewPlayer();
        // Stands for the client's restart. Both calls below must succeed with the content that the
        // service holds itself.
        SharedGameDataControllerProvider.Instance = null;
        try
        {
            Assert.Equal(PlayFabErrorCode.Success, await ada.CodeOf("GetGameEvents", new GetGameEventsRequest()));
            Assert.Equal(PlayFabErrorCode.Success, await ada.CodeOf("TravelToMap", new TravelToMapRequest()));
        }
        finally
        {
            // Put back even if a check fails, because the static is shared by all tests in the
            // process.
            SharedGameDataControllerProvider.Instance = Service.World.Content;
        }
    }

    /// <summary>
    /// Sends the player's ticket every time, so a refusal has its cause in the body, the content
    /// type or the extra header. The status is not checked here, and error answers are returned
    /// like others.
    /// </summary>
    private async Task<HttpResponseMessage> Send(
        TestPlayer player, string path, string body, string contentType = "application/json", string? header = null, string? value = null)
    {
        using var message = new HttpRequestMessage(HttpMethod.Post, new Uri(Service.Address, path))
        {
            Content = new StringContent(body, Encoding.UTF8, contentType),
        };
        message.Headers.Add("X-Authorization", player.Ticket);
        if (header != null)
            message.Headers.Add(header, value);
        return await http.SendAsync(message);
    }
}
