/*
 * Names a GameDataTag by guid; the base class does the loading.
 */
namespace Trailvex.Client.Utility;

public class GameDataTagAssetReference(string guid) : AssetReferenceCached<GameDataTag>(guid);
