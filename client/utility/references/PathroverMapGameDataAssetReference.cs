namespace Trailvex.Client;

public class PathroverMapGameDataAssetReference(string guid) : AssetReferenceCached<PathroverMap>(guid);
