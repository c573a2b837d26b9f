namespace Trailvex.Client;

public class ClientNetworkedMotionTrackerAssetReference(string guid) : AssetReferenceCached<ClientNetworkedMotionTracker>(guid);
