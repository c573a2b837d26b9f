namespace Trailvex.Client.Utility;

/// <summary>How much a problem of authored content matters.</summary>
public enum MessageSeverity
{
    None = 0,
    Info = 1,
    Warning = 2,
    Error = 3,
}
