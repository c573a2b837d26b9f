namespace OskelShared.Package.Core;

/// <summary>How seriously a content editor shows what a check has to say.</summary>
public enum MessageKind { None, Info, Warning, Error }
