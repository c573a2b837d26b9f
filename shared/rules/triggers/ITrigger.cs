namespace OskelShared.Package.Rules;

/// <summary>An authored action. Its class implements <see cref="ITrigger{T}"/> for every kind of context it can act on.</summary>
public interface ITrigger;
