namespace OskelShared.Package.Model.Economy.Equipment;

public partial class Gear
{
    /// <summary>The display data of every skill at a level, the fastest pace first.</summary>
    public List<SkillMetadata> GatherSkillsMetadatas(int gearLevel)
    {
        // A skill's numbers depend on the character that carries it, so a throw-away bot puts the gear on.
        var battle = new BattleGameContext(null, new MissionObjectiveLogService());
        var wearer = new RunBotSession(new ClassicBotAIContext(new BotsConfig()));
        battle.AddCharacter(wearer);
        var data = new Dictionary<string, string> { [InventoryItemInstance.GearLevelKey] = gearLevel.ToString() };
        var instance = new InventoryItemInstance(this, RandomStringUtils.RandomItemInstanceId(), data, quantity: null);

        return CreateNewContext(wearer, instance).Skills
            .Select(DescribeSkill)
            .OrderByDescending(metadata => DisplayRank(metadata.ActivationPace))
            .ToList();
    }

    private static SkillMetadata DescribeSkill(SkillContext skill)
    {
        var metadata = new SkillMetadata();
        skill.TheSkill!.GatherMetadata(skill, metadata);
        return metadata;
    }

    private static int DisplayRank(RunPace pace) => pace switch
    {
        RunPace.Fast => 3,
        RunPace.Normal => 2,
        RunPace.Slow => 1,
        _ => 0,
    };
}
