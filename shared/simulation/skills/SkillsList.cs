/*
 * Keeps skills as a list and finds them by id through a dictionary that is built on first use and
 * dropped when Skills is assigned.
 */
using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>Skills by their ids.</summary>
public class SkillsList : BaseJsonObject
{
    private List<Skill> skills = [];
    private Dictionary<string, Skill>? skillMap;

    [SuppressMessage("Usage", "CA2208", Justification = "The text names the property; the parameter name would only say value.")]
    public List<Skill> Skills
    {
        get => skills;
        set
        {
            skills = value ?? throw new ArgumentNullException("SkillsList.Skills value");
            skillMap = null;
        }
    }

    /// <summary>
    /// Two skills with the same id make ToDictionary throw. An unknown id gives null in the
    /// indexer.
    /// </summary>
    [JsonIgnore] public Dictionary<string, Skill> SkillMap => skillMap ??= skills.ToDictionary(skill => skill.Id);
    [JsonIgnore] public Skill? this[string skillId] => SkillMap.GetValueOrDefault(skillId);
}
