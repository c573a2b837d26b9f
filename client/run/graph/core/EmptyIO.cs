namespace Trailvex.Client.Run;

/// <summary>The type of ports that carry signals and no value.</summary>
public class EmptyIO;
