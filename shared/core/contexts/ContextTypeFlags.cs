namespace OskelShared.Package.Core;

/// <summary>Kinds of persistent and map contexts, for content that says where it can be used.</summary>
[Flags]
public enum ContextTypeFlags : long
{
    None = 0,
    EternalPlayerContext = 1,
    QuestTaskContext = 2,
    GameEventContext = 4,
    GameEventTaskContext = 8,
    SingleplayerMapContext = 16,
    SingleplayerMapBarricadeContext = 32,
    SingleplayerMapStrongholdContext = 64,
    SingleplayerMapTreasureContext = 128,
    SingleplayerMapMilestoneContext = 256,
    SingleplayerMapCollMilestoneContext = 512,
    SingleplayerMapPathContext = 1024,
    SingleplayerMapSpawnContext = 2048,
    SingleplayerMapPlayerContext = 4096,
    All = long.MaxValue,
}
