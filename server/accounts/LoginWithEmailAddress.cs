/*
 * Logs in with an email address and a password. Each attempt that gets past the limit counts as
 * failed until the password check ends, and stays counted only if the password was wrong.
 */
namespace Trailvex.Server;

internal sealed class LoginWithEmailAddress() : OpenFunction<LoginWithEmailAddressRequest, LoginResult>("LoginWithEmailAddress")
{
    public override async Task<LoginResult> Run(Visitor visitor, LoginWithEmailAddressRequest request)
    {
        var world = visitor.World;
        if (request.TitleId != world.TitleId)
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Invalid title id.");

        var address = EmailAddresses.Fold(request.Email);
        if (address.Length > EmailAddresses.Longest || world.FailedLogins.TryAdd(address, visitor.Source) is not { } forgetFailure)
            throw Wrong();
        var (player, password) = world.Database.Read(sql => sql.First(
            "SELECT player, password FROM logins WHERE email = $1", row => (row.GetString(0), row.Text(1)), address));
        var isWrong = false;
        try
        {
            // An unknown address leaves the hash null. IsRight still computes one, then returns
            // false, so player is never used without a match.
            isWrong = !await world.Passwords.IsRight(password, request.Password);
        }
        finally
        {
            // Also runs when IsRight throws because too many hashes are waiting. isWrong is still
            // false then, so the attempt isn't held against the address or source.
            if (!isWrong)
                forgetFailure();
        }
        if (isWrong)
            throw Wrong();
        return await Login.Finish(world, player, isNew: false, request.InfoRequestParameters);
    }

    /// <summary>Doesn't reveal whether the address or the password was wrong.</summary>
    private static Refusal Wrong() => new(PlayFabErrorCode.InvalidEmailOrPassword, "Invalid email address or password.");
}
