/*
 * Asks for the ad placements of the app named by AppId.
 */
namespace OskelShared.Package.Core;

public class GetAdPlacementsRequest : BaseJsonObject
{
    public string? AppId { get; set; }
}
