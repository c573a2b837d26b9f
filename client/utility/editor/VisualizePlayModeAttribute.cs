namespace Trailvex.Client.Utility;

/// <summary>Marks a member whose value content tools show while the game runs.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Method)]
public class VisualizePlayModeAttribute : Attribute;
