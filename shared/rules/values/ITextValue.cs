/*
 * Contract for values that can be read as text, among them numbers and booleans.
 */
namespace OskelShared.Package.Rules;

[ConcreteValueType]
public interface ITextValue : IValue
{
    string? AsString();
}
