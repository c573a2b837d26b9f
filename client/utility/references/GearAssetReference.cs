/*
 * Names a Gear asset by guid; the base class loads it.
 */
namespace Trailvex.Client.Utility;

public class GearAssetReference(string guid) : AssetReferenceCached<Gear>(guid);
