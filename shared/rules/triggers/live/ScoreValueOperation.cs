/*
 * Names the score changes; Set is 9, the others 0 to 3.
 */
namespace OskelShared.Package.Rules;

public enum ScoreValueOperation { IncrementBy1, DecrementBy1, Add, Subtract, Set = 9 }
