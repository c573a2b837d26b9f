/*
 * Sets BaseValueType to the interface INumericValue, so various numeric classes can qualify.
 */
namespace OskelShared.Package.Core;

public class NumericValueAttribute() : ValueTypeAttribute(typeof(INumericValue));
