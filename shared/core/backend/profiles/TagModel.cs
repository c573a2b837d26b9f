/*
 * Wraps a tag's text as an entry of PlayerProfileModel's Tags.
 */
namespace OskelShared.Package.Core;

public class TagModel
{
    public string? TagValue { get; set; }
}
