namespace Trailvex.Server;

/// <param name="Link">The address that <paramref name="Text"/> asks the reader to open.</param>
public sealed record Mail(string Address, string Subject, string Text, string Link);
