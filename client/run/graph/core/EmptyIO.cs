namespace Trailvex.Client;

/// <summary>The type of ports that carry signals and no value.</summary>
public class EmptyIO;
