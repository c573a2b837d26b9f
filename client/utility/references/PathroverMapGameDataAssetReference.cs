/*
 * Names a PathroverMap by guid, with loading and caching inherited.
 */
namespace Trailvex.Client.Utility;

public class PathroverMapGameDataAssetReference(string guid) : AssetReferenceCached<PathroverMap>(guid);
