namespace OskelShared.Package.Core;

public class UpdateUserTitleDisplayNameResult : BaseJsonObject
{
    /// <summary>The name as the backend stored it.</summary>
    public string? DisplayName { get; set; }
}
