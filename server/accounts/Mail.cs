namespace Trailvex.Server;

internal sealed record Mail(string Address, string Subject, string Text);
