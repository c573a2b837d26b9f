/*
 * Carries a token, marked Secret, with its entity and expiry, each of them nullable.
 */
namespace OskelShared.Package.Core;

public class EntityTokenResponse
{
    public EntityKey? Entity { get; set; }
    [Secret] public string? EntityToken { get; set; }
    public DateTime? TokenExpiration { get; set; }
}
