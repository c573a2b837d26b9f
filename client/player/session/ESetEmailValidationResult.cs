namespace Trailvex.Client.Player;

/// <summary>Why a new e-mail address is refused.</summary>
public enum ESetEmailValidationResult
{
    None = 0,
    InvalidFormat = 1,
    AlreadyExists = 2,
    IsEmpty = 3,
}
