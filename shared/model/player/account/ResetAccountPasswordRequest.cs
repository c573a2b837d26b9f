/*
 * Carries a password change that a reset token authorises instead of the old password. Required
 * rejects null, empty and white-space strings.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Player;

public class ResetAccountPasswordRequest : BaseJsonObject
{
    [Secret]
    [Required(ErrorMessage = "Missing password reset token.")]
    public string? PasswordResetToken { get; set; }

    [Secret]
    [Required(ErrorMessage = "Missing new password.")]
    public string? NewPassword { get; set; }
}
