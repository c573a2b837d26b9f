/*
 * Wraps the list of content definitions in one JSON object, empty by default.
 */
namespace OskelShared.Package.Simulation;

public class ContentDefinitions : BaseJsonObject
{
    public List<ContentDefinition> Definitions { get; set; } = [];
}
