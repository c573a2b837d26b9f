using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>Skills by their ids.</summary>
public class SkillsList : BaseJsonObject
{
    private List<Skill> skills = [];
    private Dictionary<string, Skill>? skillMap;

    public List<Skill> Skills
    {
        get => skills;
        set
        {
            skills = value ?? throw new ArgumentNullException("SkillsList.Skills value");
            skillMap = null;
        }
    }

    [JsonIgnore] public Dictionary<string, Skill> SkillMap => skillMap ??= skills.ToDictionary(skill => skill.Id);
    [JsonIgnore] public Skill? this[string skillId] => SkillMap.GetValueOrDefault(skillId);
}
