namespace Trailvex.Client.Utility;

/// <summary>Marks a member whose value content tools show.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Method)]
public class VisualizeAttribute : Attribute;
