/*
 * Bundles context kinds so that a ComputedValue can declare them all through one interface: the
 * battle kinds are inherited as a group, the persistent ones listed singly.
 */
namespace OskelShared.Package.Rules;

/// <summary>All twelve kinds of context.</summary>
public interface IProvidedEverywhere :
    IProvidedInBattle,
    IProvidedIn<IEternalPlayerContext>,
    IProvidedIn<IEternalQuestTaskContext>,
    IProvidedIn<IEternalGameEventContext>,
    IProvidedIn<IEternalGameEventTaskContext>,
    IProvidedIn<IMapBarricadeNodeContext>,
    IProvidedIn<IMapStrongholdNodeContext>;

/// <summary>
/// The same kinds for computed numbers; INumberIn also declares the result as any of the numeric
/// literals.
/// </summary>
public interface INumberEverywhere :
    INumberInBattle,
    INumberIn<IEternalPlayerContext>,
    INumberIn<IEternalQuestTaskContext>,
    INumberIn<IEternalGameEventContext>,
    INumberIn<IEternalGameEventTaskContext>,
    INumberIn<IMapBarricadeNodeContext>,
    INumberIn<IMapStrongholdNodeContext>;
