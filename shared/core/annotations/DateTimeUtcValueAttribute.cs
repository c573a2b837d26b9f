/*
 * Sets BaseValueType to DateTimeUtcValue, sparing each field the typeof argument.
 */
namespace OskelShared.Package.Core;

public class DateTimeUtcValueAttribute() : ValueTypeAttribute(typeof(DateTimeUtcValue));
