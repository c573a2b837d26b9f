/*
 * Sets BaseValueType to ItemValue, so the field accepts values providing that type.
 */
namespace OskelShared.Package.Core;

public class ItemValueAttribute() : ValueTypeAttribute(typeof(ItemValue));
