/*
 * Sets BaseValueType to RunPaceValue, so the field accepts values providing that type.
 */
namespace OskelShared.Package.Core;

public class RunPaceValueAttribute() : ValueTypeAttribute(typeof(RunPaceValue));
