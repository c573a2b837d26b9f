namespace Trailvex.Client.Run;

/// <summary>The type of ports that take every value.</summary>
public class Anything;
