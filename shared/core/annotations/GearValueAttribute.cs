/*
 * Sets BaseValueType to GearValue; it can stand beside other value type attributes.
 */
namespace OskelShared.Package.Core;

public class GearValueAttribute() : ValueTypeAttribute(typeof(GearValue));
