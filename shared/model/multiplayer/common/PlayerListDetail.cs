/*
 * Lists a run's players and names its mission by id, which is resolved to the content on demand.
 */
using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>The players of a run and its mission.</summary>
public class PlayerListDetail : BaseJsonObject
{
    public string? ContentDefinitionId { get; set; }

    [AllowNull]
    public List<PlayerDetail> Players { get => field ??= []; set; }

    /// <summary>
    /// Looked up again on every read, so it follows changes of ContentDefinitionId.
    /// </summary>
    [JsonIgnore]
    public ContentDefinition? ContentDefinition => ContentLink<ContentDefinition>.Find(ContentDefinitionId);
}
