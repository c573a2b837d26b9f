namespace Trailvex.Client;

/// <summary>The type of ports that take every value.</summary>
public class Anything;
