namespace Trailvex.Client;

/// <summary>Marks a member whose value content tools show.</summary>
public class VisualizeAttribute : Attribute;
