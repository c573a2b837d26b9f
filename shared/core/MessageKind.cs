namespace OskelShared.Package.Core;

/// <summary>The severity of a content check's message.</summary>
public enum MessageKind { None, Info, Warning, Error }
