namespace OskelShared.Package.Simulation;

/// <summary>The habits of a bot in battle. Paces are in kilometres per hour.</summary>
public class BotPersonality : BaseBotPersonalityConfiguration, IAuthoredCheck
{
    /// <summary>The chance in percent that the bot uses a skill when it could.</summary>
    public int Proficiency;

    /// <summary>How much of a skill's active time the bot keeps sprinting, in percent.</summary>
    public int Endurance;
    public int MinSkillTimeSeconds;

    /// <summary>Seconds between two decisions about skills.</summary>
    public int AttemptInterval;
    public List<BotSkillWeight> SkillWeights = [];
    public float MinJogPace;
    public float MaxJogPace;
    public float MinSprintPace;
    public float MaxSprintPace;
    public RunPace DefaultPace = RunPace.Normal;
    public RunPace CollectionPace = RunPace.Normal;

    public virtual IEnumerable<string> Check() => SkillWeights
        .Where(entry => GearWithLevel.Gear?.Skills.Exists(skill => skill.Id == entry.SkillId) != true)
        .Select(entry => $"The bot's gear has no skill {entry.SkillName}.");
}
