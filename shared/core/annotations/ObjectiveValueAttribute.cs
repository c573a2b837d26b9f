/*
 * Sets BaseValueType to ObjectiveValue through the Type constructor of ValueTypeAttribute.
 */
namespace OskelShared.Package.Core;

public class ObjectiveValueAttribute() : ValueTypeAttribute(typeof(ObjectiveValue));
