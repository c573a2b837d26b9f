/*
 * Names a LocalSimConfig by guid, with loading and caching inherited.
 */
using Trailvex.Client.Run;

namespace Trailvex.Client.Utility;

public class LocalSimConfigAssetReferenece(string guid) : AssetReferenceCached<LocalSimConfig>(guid);
