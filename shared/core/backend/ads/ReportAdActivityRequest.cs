/*
 * Reports one ad stage for a placement; an unset Activity reads as Opened.
 */
namespace OskelShared.Package.Core;

public class ReportAdActivityRequest : BaseJsonObject
{
    public string? PlacementId { get; set; }
    public AdActivity Activity { get; set; }
}
