namespace Trailvex.Client.Player;

/// <summary>Whether the e-mail address of a login can be one.</summary>
public enum ECheckEmailValidationResult
{
    None = 0,
    Success = 1,
    InvalidFormat = 2,
    IsEmpty = 3,
}
