/*
 * Carries the wanted display name; the result returns the stored one.
 */
namespace OskelShared.Package.Core;

public class UpdateUserTitleDisplayNameRequest : BaseJsonObject
{
    public string? DisplayName { get; set; }
}
