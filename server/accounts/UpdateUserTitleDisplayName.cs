namespace Trailvex.Server;

[ClientOperation("UpdateUserTitleDisplayName")]
internal sealed class UpdateUserTitleDisplayName : ICloudFunction<UpdateUserTitleDisplayNameRequest, UpdateUserTitleDisplayNameResult>
{
    public FrameTask<UpdateUserTitleDisplayNameResult> Run(Call call, UpdateUserTitleDisplayNameRequest request)
    {
        call.Player.Account.DisplayName = DisplayNames.Check(call.Sql, request.DisplayName, call.Player.TitlePlayerId);
        return FrameTask<UpdateUserTitleDisplayNameResult>.FromResult(new() { DisplayName = call.Player.DisplayName });
    }
}
