namespace Trailvex.Client.Player;

/// <summary>The result of validating a login's e-mail address.</summary>
public enum ECheckEmailValidationResult
{
    None = 0,
    Success = 1,
    InvalidFormat = 2,
    IsEmpty = 3,
}
