/*
 * Takes the player through typing a code, accepting an invitation, following a link and inviting
 * friends. The fake backend knows a single party code, and the fake server behind it greets each
 * client with that party. Tests push panels and click as a player would, or call the JoinTeamPVC
 * directly through Screen. Several hold the backend's answers back with a TaskCompletionSource, to
 * let something else happen first; the hold is set just before the call it should delay.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Social;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;
using CodeResult = Trailvex.Client.Matchmaking.JoinTeamPVC.PartyCodeValidationResult;

namespace Trailvex.Client.Tests;

/// <summary>The screens for forming and joining a team.</summary>
public sealed class TeamTests : IDisposable
{
    private const string Code = "KRMTQF";

    private readonly RunGame game = new();
    /// <summary>
    /// Invitations succeed and other commands get an empty result. The party is sent as soon as a
    /// client connects.
    /// </summary>
    private readonly FakeMatchServer server = new(
        command => command is InviteFriendToMissionCommand ? new ServerCommandResult<SuccessVoid>(SuccessVoid.Instance, null) : new(null), Party(Code));

    public TeamTests()
    {
        game.OpenWorld();
        RunGame.Learn("FirstRun");
        game.Backend.Answer<GetPartyDetailsRequest>("GetPartyDetails", request => request.PartyCode == Code
            ? new PartyDetailsResponse(Code, null, server.Address)
            : new PlayFabError { Error = PlayFabErrorCode.PartyNotFound });
        // Both lists are empty by default so that the screens can load. Tests with friends or
        // invitations register their own answer over these.
        game.Backend.Answer("ListMissionInvitesFromFriends", new ListMissionInvitesResponse([]))
            .Answer("ListFriendships", new PlayerRelationshipsResponse());
    }

    /// <summary>
    /// Looks among inactive objects too, as the screen is used by tests that never push it.
    /// </summary>
    private static JoinTeamPVC Screen => SceneObject.FindAny<JoinTeamPVC>(includeInactive: true)!;

    public void Dispose()
    {
        game.Host.Run(DownstreamController.Instance.Dispose());
        server.Dispose();
        game.Dispose();
    }

    /// <summary>
    /// A leading space counts as a seventh character. KROTQF has the right length but a letter that
    /// codes don't use, and lower case is refused as well. KRMTQF is the player's own party. ABCDEF
    /// passes although the service doesn't know it, since this check asks nobody.
    /// </summary>
    [Theory]
    [InlineData("", CodeResult.EmptyCode)]
    [InlineData("KRMTQ", CodeResult.InvalidLength)]
    [InlineData(" KRMTQF", CodeResult.InvalidLength)]
    [InlineData("KROTQF", CodeResult.InvalidCharacters)]
    [InlineData("krmtqf", CodeResult.InvalidCharacters)]
    [InlineData("KRMTQF", CodeResult.AlreadyOnTeam)]
    [InlineData("ABCDEF", CodeResult.Valid)]
    public void Wrong_codes_are_known_before_the_service_is_asked(string code, CodeResult expected)
    {
        RunGame.Receive(Party(Code));
        Screen.ValidateCodeLocally(code, out _, out var reason);
        Assert.Equal(expected, reason);
    }

    [Fact]
    public void A_typed_code_leads_into_the_partys_lobby()
    {
        Push("JoinTeam");
        See("Six letters");
        game.Host.Step(frames: 2);
        Assert.True(SceneObject.FindAny<JoinTeamPV>()!.teamCode.IsFocused);
        game.Host.Type("Six letters", "abcdef");
        See("Nobody waits under this code. Ask for a new one.");
        game.Host.ExpectPicture("screens/join-team");

        // Selects and deletes the first code, so that the second isn't added to it.
        game.Host.Key(KeyCode.A, KeyModifiers.Command);
        game.Host.Key(KeyCode.Backspace);
        // Typed in lower case, which the local check refuses. That the party is found shows that
        // the input is changed to capitals on its way there.
        game.Host.Type("Six letters", "krmtqf");
        See("There they are. Off you go.");
        game.Host.Click("Join");

        game.Host.StepUntil(() => game.Host.Texts().Contains($"CODE: {Code}"));
        See("Tobi", "READY");
    }

    /// <summary>
    /// The first code is the good one, so its answer would confirm it. Because a second check has
    /// begun, the first must end as cancelled and confirm nothing, or Join would lead to a code no
    /// longer in the field.
    /// </summary>
    [Fact]
    public void A_late_answer_about_an_earlier_code_counts_no_more()
    {
        var held = new TaskCompletionSource();
        game.Backend.Hold = held.Task;
        var first = Screen.ValidateCode(Code);
        var second = Screen.ValidateCode("ABCDEF");

        held.SetResult();

        Assert.Equal(CodeResult.PartyNotFound, game.Host.Run(second));
        Assert.ThrowsAny<OperationCanceledException>(() => game.Host.Run(first));
        Assert.False(Screen.HasConfirmed(Code));
    }

    [Fact]
    public void An_invitation_to_a_party_that_has_gone_leads_nowhere()
    {
        Push("JoinTeam");
        // Confirms a good code first. The invitation below carries another one, and the earlier
        // confirmation must not let it through.
        game.Host.Run(Screen.ValidateCode(Code));

        game.Host.Run(Screen.JoinWithInvite(new("tobi", "Tobi", "ABCDEF", (string?)null)));

        See("Nobody waits under this code. Ask for a new one.");
        Assert.False(PartyController.Instance.IsInParty);
    }

    [Fact]
    public void A_link_leads_from_one_party_into_the_other()
    {
        RunGame.Receive(Party("ABCDEF"));
        Push("JoinTeam");

        game.Host.Run(Follow(Code));

        // The code being joined is cleared on arrival. If it stayed, the link could be followed
        // again later.
        Assert.Equal((Code, null), (PartyController.Instance.PartyCode, Screen.TryingToJoinPartyCode));
        See($"CODE: {Code}");
    }

    /// <summary>
    /// A party that doesn't exist won't come back, so its code is dropped. After a connection error
    /// the same code may still work and is kept for another try.
    /// </summary>
    [Theory]
    [InlineData(PlayFabErrorCode.PartyNotFound, null)]
    [InlineData(PlayFabErrorCode.ConnectionError, "ABCDEF")]
    public void A_link_is_kept_only_while_it_may_still_lead_somewhere(PlayFabErrorCode refusal, string? kept)
    {
        game.Backend.Refuse("GetPartyDetails", refusal);
        Push("JoinTeam");

        game.Host.Run(Follow("ABCDEF"));

        Assert.Equal((kept, false), (Screen.TryingToJoinPartyCode, PartyController.Instance.IsInParty));
    }

    [Fact]
    public void Joining_a_silent_party_server_times_out()
    {
        // The code is valid and the server reachable, but it never sends the party. Joining has to
        // give up by itself and say so.
        using var silent = new FakeMatchServer(_ => new(null));
        game.Backend.Answer("GetPartyDetails", new PartyDetailsResponse(Code, null, silent.Address));
        Push("JoinTeam");
        See("Six letters");
        game.Host.Type("Six letters", Code);
        See("There they are. Off you go.");

        game.Host.Click("Join");

        game.Host.StepUntil(() => game.Host.Texts().Contains("No way through"));
        game.Host.Step(frames: 4);
        game.Host.Click("Got it");
        See("Party connection timed out.");
    }

    [Fact]
    public void The_first_invitation_makes_the_party()
    {
        game.Backend.Answer("StartNewParty", new PartyDetailsResponse(Code, null, server.Address));
        Push("Lobby");
        SceneObject.FindAny<RunningPlayerListItem>()!.OnClickInvite();
        game.Host.StepUntil(() => game.Host.Texts().Contains($"Code: {Code}"));
        game.Host.Step(frames: 4);
        game.Host.ExpectPicture("screens/party-invite");

        game.Host.Click("Share code");
        // The code is on the clipboard as soon as the button is clicked, whatever the player then
        // does with the share sheet.
        Assert.Equal(Code, Device.Phone.Clipboard);
        game.Host.StepUntil(() => game.Host.Texts().Contains("Join my Team in Trailvex!"));
        game.Host.Click("Cancel");
        game.Host.Click("Close");
        See($"CODE: {Code}", "Tobi");
    }

    [Fact]
    public void Friends_outside_the_party_are_invited_once_until_the_list_is_emptied()
    {
        // The first is already in the party and so isn't offered. The second holds markup that has
        // to appear as plain text, and the third is long enough to test the layout.
        var friends = SocialStage.Players("tobi", "<i>Noor", new string('W', 25), "Halle");
        game.Backend.Answer("StartNewParty", new PartyDetailsResponse(Code, null, server.Address))
            .Answer("ListFriendships", new PlayerRelationshipsResponse { TotalCount = 4, Relationships = friends });
        Push("Lobby");
        Push("PartyInvite");
        game.Host.StepUntil(() => game.Host.Texts().Contains("<i>Noor"));
        game.Host.Step(frames: 4);
        game.Host.ExpectPicture("screens/party-invite-friends");

        game.Host.Click(SocialStage.PathOf("<i>Noor", "SendInvite"));
        game.Host.StepUntil(() => game.Host.Texts().Contains("Invited <i>Noor!"));
        Assert.Equal("<i>Noor", Assert.Single(server.Received<InviteFriendToMissionCommand>()).InvitedTitlePlayerId);
        var screen = SceneObject.FindAny<PartyInviteInfoPV>()!;
        // Telling the view again that it is in a party rebuilds the list. The friend just invited
        // must not return with it.
        screen.SetIsInParty(true);
        game.Host.Step(frames: 4);
        Assert.Equal([new string('W', 25), "Halle"], SocialStage.Listed<SendInvitesView>());

        // Leaving the party state empties the list and forgets who was invited, so the friend is
        // offered again.
        screen.SetIsInParty(false);
        screen.SetIsInParty(true);
        See("<i>Noor");

        // Without a connection the invitation can't be sent. The entry has to stay, so that the
        // player can try once more.
        game.Host.Run(DownstreamController.Instance.Dispose());
        game.Host.Run(screen.friendsView.SendInvite((SendInviteListItem)screen.friendsView.AllEntries[0]));
        Assert.Contains("<i>Noor", SocialStage.Listed<SendInvitesView>());
    }

    [Fact]
    public void An_invitation_that_leads_nowhere_leaves_the_list_usable()
    {
        // The second invitation names an area that the assets don't have. It must still be listed
        // and open to a click.
        MissionInvitationDetail[] invites =
        [
            new("noor", new string('W', 25), "ABCDEF", Assets.Get<MissionArea>("areas/LocksideErrand")),
            new("tobi", "Tobi", Code, "an unknown area"),
        ];
        game.Backend.Answer("ListMissionInvitesFromFriends", new ListMissionInvitesResponse([.. invites]))
            .Answer("GetPartyDetails", new PartyDetailsResponse(Code, null, null));
        Push("JoinTeam");
        See("Tobi");
        game.Host.Step(frames: 4);
        game.Host.ExpectPicture("screens/join-team-invitations");

        game.Host.Click(SocialStage.PathOf("tobi", "AcceptInvite"));
        See("No way through");
        game.Host.Step(frames: 4);
        game.Host.Click("Got it");
        See("Unable to connect to party.");
        var list = SocialStage.List<ReceivedInvitesListHandler>();
        // The list is locked while an invitation is being accepted. It has to be released after
        // the failure too, or no other invitation could be chosen.
        Assert.True(list.canvasGroup.Interactable);

        game.Backend.Refuse("ListMissionInvitesFromFriends", PlayFabErrorCode.InvalidParams);
        Assert.Throws<RequestErrorException>(() => game.Host.Run(list.Refresh()));
        Assert.False(list.loadingWheel!.SceneObject.ActiveSelf);
        // A failed request says nothing about how many invitations there are, so the text for an
        // empty list must not appear.
        Assert.DoesNotContain("No invitations", game.Host.Texts());
    }

    [Fact]
    public void Closing_the_invitation_while_the_party_is_created_leaves_the_player_solo()
    {
        var start = new TaskCompletionSource();
        game.Backend.Answer("StartNewParty", new PartyDetailsResponse(Code, null, server.Address));
        Push("Lobby");
        // Set after the lobby has loaded and before the invite screen asks for a party, so just
        // that request hangs.
        game.Backend.Hold = start.Task;
        Push("PartyInvite");
        See("Connecting..");

        game.Host.Click("Close");
        game.Host.Step(frames: 4);
        // The service now delivers the party, but its screen has been closed. The client has to
        // discard it and not connect.
        start.SetResult();
        game.Host.Step(1, 4);

        See("START", "INVITE");
        Assert.False(PartyController.Instance.IsInParty);
    }

    [Fact]
    public void The_invite_screen_closes_when_the_party_is_being_matched()
    {
        RunGame.Receive(Party(Code));
        Push("Lobby");
        Push("PartyInvite");
        See("Bring a friend");

        RunGame.Receive(new PartyMatchmakingStartedDetail());

        game.PlayUntil(() => !game.Host.Texts().Contains("Bring a friend"), 5);
        See("SEARCHING FOR OTHER PATHROVERS...");
        Assert.DoesNotContain("INVITE", game.Host.Texts());
    }

    /// <summary>
    /// The player gets to read the reason first; then the screen closes without a click.
    /// </summary>
    [Theory]
    [InlineData(PlayFabErrorCode.EntityNotAllowed, "This mission is closed to you for now.")]
    [InlineData(PlayFabErrorCode.MultiplayerServerUnavailable, "Too many teams are out at the moment.")]
    public void A_party_that_can_not_be_made_closes_its_screen(PlayFabErrorCode refusal, string reason)
    {
        game.Backend.Refuse("StartNewParty", refusal);
        Push("Lobby");
        Push("PartyInvite");
        See(reason);
        game.PlayUntil(() => !game.Host.Texts().Contains("Bring a friend"), 5);
    }

    [Fact]
    public void A_refusal_that_comes_after_the_invitation_was_closed_leaves_another_party_alone()
    {
        var start = new TaskCompletionSource();
        game.Backend.Refuse("StartNewParty", PlayFabErrorCode.EntityNotAllowed);
        Push("Lobby");
        game.Backend.Hold = start.Task;
        Push("PartyInvite");
        // Makes sure the request is under way before the screen is closed; otherwise there would
        // be no late refusal to test.
        See("Connecting..");
        game.Host.Click("Close");
        game.Host.Step(frames: 4);
        // The player enters another party while the first request still hangs. The refusal that
        // follows belongs to the closed screen and may neither end this party nor show its
        // message.
        RunGame.Receive(Party("ABCDEF"));

        start.SetResult();
        game.Host.Step(0.25f, 4);

        Assert.Equal("ABCDEF", PartyController.Instance.PartyCode);
        Assert.DoesNotContain("closed to you", game.Host.Texts());
    }

    /// <summary>
    /// Neither member is ready, and the local player comes first. Only Tobi has a display name for
    /// tests to look for.
    /// </summary>
    private static PartyDetail Party(string code) =>
        new() { PartyCode = code, Players = [new() { TitleId = RunGame.PlayerId }, new() { TitleId = "tobi", DisplayName = "Tobi" }] };

    /// <summary>
    /// Acts as a tap on a link whose query holds the code under partyCode, opened from a
    /// notification.
    /// </summary>
    private static FrameTask Follow(string code) =>
        Screen.OnDeepLinkClicked(new(new(), new(null, null, new Dictionary<string, string> { ["partyCode"] = code }, NotificationOpened: true)));

    private void Push(string panel) => game.Host.Run(PVCHelper.Instance.PushMain(new PanelTypeAssetReference("panels/" + panel)).AsFrameTask());

    /// <summary>
    /// Waits until one single reading of the screen contains all the texts, in any order.
    /// </summary>
    private void See(params string[] texts) => game.PlayUntil(() => texts.All(game.Host.Texts().Contains), 20);
}
