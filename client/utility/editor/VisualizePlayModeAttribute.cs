namespace Trailvex.Client.Utility;

/// <summary>Marks a member whose value content tools show while the game runs.</summary>
public class VisualizePlayModeAttribute : Attribute;
