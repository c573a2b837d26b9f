namespace Trailvex.Client;

public class GameEventGameDataAssetReference(string guid) : AssetReferenceCached<GameEvent>(guid);
