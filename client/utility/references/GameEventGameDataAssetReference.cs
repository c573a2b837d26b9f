/*
 * Names the GameEvent that GameEventContextRoot and GameEventExecuteCustomAction load through
 * LoadCached.
 */
namespace Trailvex.Client.Utility;

public class GameEventGameDataAssetReference(string guid) : AssetReferenceCached<GameEvent>(guid);
