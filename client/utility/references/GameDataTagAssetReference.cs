namespace Trailvex.Client;

public class GameDataTagAssetReference(string guid) : AssetReferenceCached<GameDataTag>(guid);
