/*
 * Decides whether content flagged with ContextTypeFlags can be used in a given context type. The
 * generic overload passes its type argument to the other one, which walks an ordered table from
 * interfaces to flags.
 */
namespace OskelShared.Package.Core;

public static class ContextTypeFlagsExtensions
{
    /// <summary>The first match wins, so subtypes come before their base types.</summary>
    private static readonly (Type Context, ContextTypeFlags Flag)[] kinds =
    [
        (typeof(IEternalPlayerContext), ContextTypeFlags.EternalPlayerContext),
        (typeof(IEternalQuestTaskContext), ContextTypeFlags.QuestTaskContext),
        (typeof(IEternalGameEventContext), ContextTypeFlags.GameEventContext),
        (typeof(IEternalGameEventTaskContext), ContextTypeFlags.GameEventTaskContext),
        (typeof(ISingleplayerMapContext), ContextTypeFlags.SingleplayerMapContext),
        (typeof(IMapBarricadeNodeContext), ContextTypeFlags.SingleplayerMapBarricadeContext),
        (typeof(IMapStrongholdNodeContext), ContextTypeFlags.SingleplayerMapStrongholdContext),
        (typeof(IMapTreasureNodeContext), ContextTypeFlags.SingleplayerMapTreasureContext),
        (typeof(IMapPathCollectableMilestoneContext), ContextTypeFlags.SingleplayerMapCollMilestoneContext),
        (typeof(IMapPathMilestoneContext), ContextTypeFlags.SingleplayerMapMilestoneContext),
        (typeof(IMapPathConnectorContext), ContextTypeFlags.SingleplayerMapPathContext),
        (typeof(IMapSpawnNodeContext), ContextTypeFlags.SingleplayerMapSpawnContext),
        (typeof(IMapPlayerContext), ContextTypeFlags.SingleplayerMapPlayerContext),
    ];

    /// <summary>
    /// Suits a context type known at compile time; for an object, pass its runtime type to the
    /// other overload.
    /// </summary>
    public static bool AppliesToContextType<T>(this ContextTypeFlags flags) => flags.AppliesToContextType(typeof(T));

    public static bool AppliesToContextType(this ContextTypeFlags flags, Type contextType)
    {
        // The first assignable interface settles the answer, even if a later one would match too.
        // With flags 3 and a type whose first match has flag 2, 3 & 2 is 2, so it applies; with
        // flags 1 the result is 0 and it doesn't.
        foreach (var (context, flag) in kinds)
        {
            if (context.IsAssignableFrom(contextType))
                return (flags & flag) != 0;
        }

        // A type outside the table never applies, not even with All.
        return false;
    }
}
