/*
 * Registers four console actions while the component is enabled and removes them when it is
 * disabled. Pressing one copies the console's String value into the fields, then runs the test
 * method, which starts its call and returns without waiting. Three of the tests pass through
 * LogAnswer; the party invitation goes straight to DownstreamController and logs no answer.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Services;

namespace Trailvex.Client.Social;

/// <summary>
/// A developer tool: console actions that call the relationship controller and write its answers to the log, at error level so that they
/// stand out. The console's String variable gives the player id or the name fragment.
/// </summary>
public class PlayerRelationshipTests : Component
{
    internal string titlePlayerId = "";
    internal string displayNameFragment = "";

    public void SendFriendRequestTest() => LogAnswer(
        PlayerRelationshipController.SendFriendshipRequest(titlePlayerId),
        answer => $"Type: {answer.RelationshipType}, Name: {answer.DisplayName}").Forget();

    /// <summary>
    /// The type argument is spelled out and the task marked with "!" because LogAnswer expects a
    /// task whose result may be null.
    /// </summary>
    public void ListReceivedFriendshipRequestsTest() => LogAnswer<PlayerRelationshipsResponse>(
        PlayerRelationshipController.ListReceivedFriendshipRequests(0, false)!,
        answer => $"Count: {answer.Relationships.Count}").Forget();

    public void FindPlayersByDisplayNameTest() => LogAnswer(
        PlayerRelationshipController.FindPlayersByDisplayName(displayNameFragment, 0, false),
        answer => answer.PlayerRelationshipResponses is { Count: > 0 } hits
            ? $"FindPlayersByDisplayNameTest Success, Count: {hits.Count}, Elements: \r\n{string.Join("\r\n", hits.Select(hit => hit.DisplayName))}"
            : "FindPlayersByDisplayNameTest No Results").Forget();

    public void SendInviteToParty() =>
        DownstreamController.Instance.SendAndWaitForResponse<SuccessVoid>(new InviteFriendToMissionCommand(titlePlayerId)).Forget();

    protected override void OnEnable()
    {
        AddAction("Friends: send a request to the id in String", SendFriendRequestTest);
        AddAction("Friends: count received requests", ListReceivedFriendshipRequestsTest);
        AddAction("Friends: search for the name in String", FindPlayersByDisplayNameTest);
        AddAction("Friends: invite the id in String", SendInviteToParty);
    }

    protected override void OnDisable() => Device.Console.RemoveActions(this);

    /// <summary>
    /// Writes only when there is an answer; a null one leaves no line in the log. The constraint to
    /// classes is what lets T? stand for a null reference here.
    /// </summary>
    private static async FrameTask LogAnswer<T>(FrameTask<T?> call, Func<T, string> describe) where T : class
    {
        if (await call is { } answer)
            EngineLog.Write(LogKind.Error, describe(answer));
    }

    /// <summary>
    /// The String value is read at the press, not at registration, so it can be edited between
    /// presses. Both fields get the same text, and each test uses the one it needs.
    /// </summary>
    private void AddAction(string name, Action operation) => Device.Console.AddAction(this, name, () =>
    {
        titlePlayerId = displayNameFragment = DevMenuHelper.String.Value;
        operation();
    });
}
