namespace Trailvex.Engine;

/// <summary>Marks a field that an asset file must give. The content check reports one that is left out, null or an empty text.</summary>
[AttributeUsage(AttributeTargets.Field)]
public class RequiredInContentAttribute : Attribute;
