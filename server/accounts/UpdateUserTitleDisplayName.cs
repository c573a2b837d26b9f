/*
 * Sets the caller's display name to what DisplayNames.Check returns, in the caller's turn; an
 * exception from Check leaves the name as it was.
 */
namespace Trailvex.Server;

internal sealed class UpdateUserTitleDisplayName()
    : PlayerFunction<UpdateUserTitleDisplayNameRequest, UpdateUserTitleDisplayNameResult>("UpdateUserTitleDisplayName")
{
    public override FrameTask<UpdateUserTitleDisplayNameResult> Run(Call call, UpdateUserTitleDisplayNameRequest request)
    {
        call.Player.Account.DisplayName = DisplayNames.Check(call.Sql, request.DisplayName, call.Player.TitlePlayerId);
        return FrameTask<UpdateUserTitleDisplayNameResult>.FromResult(new() { DisplayName = call.Player.DisplayName });
    }
}
