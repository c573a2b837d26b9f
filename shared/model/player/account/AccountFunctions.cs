namespace OskelShared.Package.Model.Player;

/// <summary>The cloud functions of an account's email login.</summary>
public static class AccountFunctions
{
    public static readonly CloudFunction<RegisterEmailAndPasswordRequest, RegisterEmailAndPasswordResponse> RegisterEmailAndPassword = new();
    public static readonly CloudFunction<SendVerificationEmailRequest, SendVerificationEmailResponse> SendAccountVerificationEmail = new();
}
