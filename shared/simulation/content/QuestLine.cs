/*
 * Holds the authored content of a quest line: title, portrait, unlock condition, opening story
 * elements and the sequence of quests.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>A story told in quests.</summary>
public class QuestLine : GameData, IGameDataAssetReferenceCached
{
    public string Title = "";
    [JsonIgnore, SpriteSize(Length = 128, Width = 128)] public SpriteAssetReference? PortraitReference;

    /// <summary>An unlocked quest line stays unlocked.</summary>
    [EternalPlayerContext] public ICondition UnlockCondition = new AlwaysTrueCondition();
    public List<QuestLineStoryElement> InitialStoryElements = [];

    [CollectionLength(MinCount = 1, AllowNullElements = false)]
    public List<QuestLineEntry> QuestSequence = [];

    /// <summary>
    /// Without a portrait there is nothing to release, and a completed task lets callers await
    /// either way.
    /// </summary>
    public virtual FrameTask ReleaseCached() => PortraitReference?.ReleaseCached() ?? FrameTask.CompletedTask;
}
