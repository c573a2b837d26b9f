/*
 * Names the operations of MathValue, which rejects Set and relies on Modulus coming last.
 */
namespace OskelShared.Package.Rules;

public enum ValueOperation { IncrementBy1, DecrementBy1, Add, Subtract, Multiply, Divide, Min, Max, Exponent, Set, Modulus }
