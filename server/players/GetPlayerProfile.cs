/*
 * Answers with a profile of the caller or of another player, cut down to the parts requested. Run
 * decides whose profile it is and loads the player, and ProfileOf then fills the model, leaving
 * null whatever was not asked for or may not be shown.
 */
namespace Trailvex.Server;

internal sealed class GetPlayerProfile() : PlayerFunction<GetPlayerProfileRequest, GetPlayerProfileResult>("GetPlayerProfile")
{
    public override FrameTask<GetPlayerProfileResult> Run(Call call, GetPlayerProfileRequest request)
    {
        // Without constraints the answer carries the player id and display name alone.
        var wanted = request.ProfileConstraints ?? new() { ShowDisplayName = true };
        // A missing or empty id means the caller, as does the caller's own master account id.
        var isOwn = string.IsNullOrEmpty(request.PlayFabId) || request.PlayFabId == call.Player.MasterAccountId;
        var player = isOwn ? call.Player : call.World.Peek(call.World.FindPlayer(request.PlayFabId!, call.Player.TitlePlayerId));
        return FrameTask<GetPlayerProfileResult>.FromResult(new() { PlayerProfile = ProfileOf(player, wanted, isOwn) });
    }

    /// <summary>Only what was asked for, and addresses only to their owner.</summary>
    public static PlayerProfileModel ProfileOf(ServerPlayer player, PlayerProfileViewConstraints wanted, bool isOwn)
    {
        // Asking for the contact address or tags of another player is not an error: those fields
        // just stay null.
        var account = player.Account;
        return new PlayerProfileModel
        {
            PlayerId = account.AccountId,
            DisplayName = wanted.ShowDisplayName ? account.DisplayName : null,
            Created = wanted.ShowCreated ? account.Created.UtcDateTime : null,
            LastLogin = wanted.ShowLastLogin ? account.LastLogin.UtcDateTime : null,
            ContactEmailAddresses = isOwn && wanted.ShowContactEmailAddresses && account.ContactEmail != null
                ? [new() { EmailAddress = account.ContactEmail, VerificationStatus = account.ContactStatus }]
                : null,
            Tags = isOwn && wanted.ShowTags ? [.. account.Tags.Select(tag => new TagModel { TagValue = tag })] : null,
        };
    }
}
