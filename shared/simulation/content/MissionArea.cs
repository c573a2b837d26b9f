/*
 * Holds the authored content of a mission area: its title and tab, pictures, recommendations, card
 * statistics and the weighted missions to play. Minutes and Intensity are not stored but looked up
 * in MissionStats by title. ReleaseCached releases the sprites that the area refers to.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>What the player picks on the mission screen: one of its missions is played.</summary>
public class MissionArea : GameData, IGameDataAssetReferenceCached
{
    /// <summary>
    /// A disabled area doesn't count towards the two that an enabled MissionAreaScheduleSlot needs.
    /// </summary>
    public bool Enabled = true;
    public string Title = "";
    public MissionAreaTab Tab;

    [JsonIgnore, CollectionLength(MinCount = 3, MaxCount = 3)]
    public List<SpriteAssetReference?> FeaturedObjectiveReferences = [];
    [JsonIgnore] public List<SpriteAssetReference?> FeaturedRewardReferences = [];

    [CollectionLength(MaxCount = 3, AllowNullElements = false)]
    public List<Gear> RecommendedGear = [];
    public uint RequiredPlayerLevel = 1;
    public uint RecommendedGearLevel = 1;

    [JsonIgnore] public bool OverrideScheduleSlotRefreshTime;
    [Authored] private InspectorTimeSpan refreshTime = new();
    [JsonIgnore] public List<MissionStat> MissionStats = [];

    [CollectionLength(MinCount = 1, AllowNullElements = false)]
    public List<WeightedMissionAreaContentDefinitionEntry> Missions = [];
    [JsonIgnore] public List<Bank> SoundBanks = [];

    /// <summary>How long a run takes. The content check asks for it.</summary>
    [JsonIgnore] public int? Minutes => FindStat("Length");
    [JsonIgnore] public int? Intensity => FindStat("Intensity");

    /// <summary>Null when the slot's own refresh time applies.</summary>
    [JsonIgnore]
    public TimeSpan? RefreshTime => OverrideScheduleSlotRefreshTime ? refreshTime.GetTimeSpan() : null;

    /// <summary>
    /// The picture lists and the stat icons can hold nulls, which OfType drops before anything is
    /// released.
    /// </summary>
    public virtual FrameTask ReleaseCached() => FrameTask.WhenAll(FeaturedObjectiveReferences
        .Concat(FeaturedRewardReferences)
        .Concat(MissionStats.Select(stat => stat.IconReference))
        .OfType<SpriteAssetReference>()
        .Select(reference => reference.ReleaseCached()));

    /// <summary>
    /// The first stat with exactly this title counts, case included, so renaming "Length" on a card
    /// makes Minutes null.
    /// </summary>
    private int? FindStat(string title) => MissionStats.Find(stat => stat.Title == title)?.Value;
}
