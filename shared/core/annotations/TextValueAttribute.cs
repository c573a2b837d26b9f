/*
 * Sets BaseValueType to the interface ITextValue, so various text classes can qualify.
 */
namespace OskelShared.Package.Core;

public class TextValueAttribute() : ValueTypeAttribute(typeof(ITextValue));
