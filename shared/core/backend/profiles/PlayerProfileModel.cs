namespace OskelShared.Package.Core;

/// <summary>A player's profile on the backend; only the requested parts are set.</summary>
public class PlayerProfileModel
{
    public string? PlayerId { get; set; }
    public string? DisplayName { get; set; }
    public DateTime? Created { get; set; }
    public DateTime? LastLogin { get; set; }
    public List<ContactEmailInfoModel>? ContactEmailAddresses { get; set; }
    public List<TagModel>? Tags { get; set; }
}
