/*
 * Sets BaseValueType to VirtualCurrencyValue, so the field accepts values providing that type.
 */
namespace OskelShared.Package.Core;

public class VirtualCurrencyValueAttribute() : ValueTypeAttribute(typeof(VirtualCurrencyValue));
