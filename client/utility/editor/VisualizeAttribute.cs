namespace Trailvex.Client.Utility;

/// <summary>Marks a member whose value content tools show.</summary>
public class VisualizeAttribute : Attribute;
