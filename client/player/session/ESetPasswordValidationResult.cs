namespace Trailvex.Client.Player;

/// <summary>Why a new password is refused.</summary>
public enum ESetPasswordValidationResult
{
    None = 0,
    Success = 1,
    IsEmpty = 2,
    TooShort = 3,
    TooLong = 4,
    NoUppercase = 5,
    NoLowercase = 6,
    NoNumber = 7,
    NoSpecialCharacter = 8,
}
