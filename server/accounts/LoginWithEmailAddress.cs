namespace Trailvex.Server;

[ClientOperation("LoginWithEmailAddress")]
internal sealed class LoginWithEmailAddress : IOpenFunction<LoginWithEmailAddressRequest, LoginResult>
{
    public async Task<LoginResult> Run(Visitor visitor, LoginWithEmailAddressRequest request)
    {
        var world = visitor.World;
        if (request.TitleId != world.TitleId)
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Invalid title id.");

        var address = EmailAddresses.Fold(request.Email);
        if (!world.FailedLogins.Allows(address, visitor.Source))
            throw Wrong();
        var (player, password) = world.Database.Read(sql => sql.First(
            "SELECT player, password FROM logins WHERE email = $1", row => (row.GetString(0), row.Text(1)), address));
        if (!Passwords.IsRight(password, request.Password))
        {
            world.FailedLogins.Add(address, visitor.Source);
            throw Wrong();
        }
        return await Login.Finish(world, player, isNew: false, request.InfoRequestParameters);
    }

    /// <summary>Never tells which half was wrong.</summary>
    private static Refusal Wrong() => new(PlayFabErrorCode.InvalidEmailOrPassword, "Invalid email address or password.");
}
