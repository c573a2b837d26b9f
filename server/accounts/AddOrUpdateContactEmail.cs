/*
 * Stores a checked contact address on the caller's account, then starts its verification.
 */
namespace Trailvex.Server;

internal sealed class AddOrUpdateContactEmail()
    : RoomFunction<AddOrUpdateContactEmailRequest, AddOrUpdateContactEmailResult>("AddOrUpdateContactEmail")
{
    public override async Task<AddOrUpdateContactEmailResult> Run(Caller caller, AddOrUpdateContactEmailRequest request)
    {
        var address = EmailAddresses.Check(request.EmailAddress);
        await caller.World.Players.Use(caller.TitlePlayerId, call =>
        {
            call.Player.Account.SetContact(address);
            return FrameTask.CompletedTask;
        });
        // Send is given only the caller, not the address, so the contact must be set first.
        await Verification.Send(caller);
        return new();
    }
}
