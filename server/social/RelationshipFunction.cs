namespace Trailvex.Server;

/// <summary>Changes the caller's relationship to another player. Concurrent calls of both end in one state, since they change one row.</summary>
internal abstract class RelationshipFunction(CloudFunction<PlayerRelationshipRequest, PlayerRelationshipResponse> declaration)
    : PlayerFunction<PlayerRelationshipRequest, PlayerRelationshipResponse>(declaration)
{
    public override FrameTask<PlayerRelationshipResponse> Run(Call call, PlayerRelationshipRequest request)
    {
        var caller = call.Player.TitlePlayerId;
        if (request.TargetTitlePlayerId is not { } other || other == caller)
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Invalid TargetTitlePlayerId value.");

        var answer = call.Sql.First(
            "SELECT name, level FROM accounts WHERE player = $1",
            row => new PlayerRelationshipResponse { TitlePlayerId = other, DisplayName = row.Text(0), PlayerLevel = (uint)row.GetInt32(1) },
            other) ?? throw Unknown();
        var pair = new PlayerPair(call.Sql, caller, other);
        // In a mutual block the caller already sees the other player in the block list, and must be able to lift that block.
        if (pair.IsBlockedBy(other) && !pair.IsBlockedBy(caller))
            throw Unknown();
        answer.RelationshipType = Change(call, pair, other);
        pair.Save(call.Sql);
        answer.OnlineStatus = call.World.StatusOf(other);
        return FrameTask<PlayerRelationshipResponse>.FromResult(answer);
    }

    /// <summary>
    /// Applies the change and returns the relationship to report to the caller. A change that has been made already is no failure: the caller may have
    /// missed the first answer, or asked on two screens.
    /// </summary>
    protected abstract PlayerRelationshipType Change(Call call, PlayerPair pair, string other);

    /// <summary>Also used for a player who has blocked the caller.</summary>
    private static Refusal Unknown() => new(PlayFabErrorCode.AccountNotFound, "Player not found.");

    protected static Refusal NoSuchRequest() => new(PlayFabErrorCode.InvalidRequest, "There is nothing to change between these players.");
}
