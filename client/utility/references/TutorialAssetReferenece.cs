/*
 * Names a Tutorial by guid; loading and caching are inherited.
 */
using Trailvex.Client.Store;

namespace Trailvex.Client.Utility;

public class TutorialAssetReferenece(string guid) : AssetReferenceCached<Tutorial>(guid);
