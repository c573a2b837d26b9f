namespace Trailvex.Client.Player;

/// <summary>How a login from input fields has ended.</summary>
public enum ETryLoginResult
{
    None = 0,
    Success = 1,
    InvalidEmailOrPassword = 2,
    PasswordIncorrect = 3,
    EmailNotFound = 4,
    AccountNotFound = 5,
    UnknownError = 6,
}
