/*
 * Fixes the cached reference's asset type to ClientNetworkedMotionTracker; adds nothing else.
 */
using Trailvex.Client.Run;

namespace Trailvex.Client.Utility;

public class ClientNetworkedMotionTrackerAssetReference(string guid) : AssetReferenceCached<ClientNetworkedMotionTracker>(guid);
