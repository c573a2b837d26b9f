/*
 * Sets one title data entry; the value travels as a string.
 */
namespace OskelShared.Package.Core;

public class SetTitleDataRequest : BaseJsonObject
{
    public string? Key { get; set; }
    public string? Value { get; set; }
}
