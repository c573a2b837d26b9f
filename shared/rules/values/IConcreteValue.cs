namespace OskelShared.Package.Rules;

/// <summary>Marks a literal, which needs no context.</summary>
public interface IConcreteValue;
