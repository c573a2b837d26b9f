/*
 * Sets BaseValueType to ColorValue, so the field accepts values providing that type.
 */
namespace OskelShared.Package.Core;

public class ColorValueAttribute() : ValueTypeAttribute(typeof(ColorValue));
