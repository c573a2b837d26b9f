/*
 * Refers to a VirtualCurrency, registered for cleanup when its load begins.
 */
namespace OskelShared.Package.Core;

public class CurrencyAssetReference(string guid) : GameDataAssetReferenceCached<VirtualCurrency>(guid);
