using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>A character that exists exactly once in every match of a game mode.</summary>
public class GlobalSingletonCharacter
{
    [Authored, JsonProperty] private readonly Subject subject = new() { Type = SubjectType.Singleton };

    public string Name = "";
    public Character? Character;

    [JsonIgnore]
    public Subject Subject
    {
        get
        {
            subject.Identity = Character?.Id ?? "";
            return subject;
        }
    }
}
