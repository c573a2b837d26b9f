using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>How likely a bot is to choose a skill.</summary>
public class BotSkillWeight : BaseJsonObject, IAuthoredCallbacks
{
    /// <summary>Chosen by the author; the id follows it.</summary>
    [JsonIgnore] public Skill? SkillAsset;
    public string SkillId = "";
    public int Weight;

    [JsonIgnore] public string SkillName => SkillAsset?.Name ?? "Unknown Skill";

    public void BeforeSave() => FollowAsset();
    public void AfterLoad() => FollowAsset();

    private void FollowAsset()
    {
        if (SkillAsset is not null)
            SkillId = SkillAsset.Id;
    }
}
