namespace Trailvex.Client.Run;

/// <summary>Which of a node's references is used.</summary>
public enum Usage
{
    Float = 0,
    Boolean = 1,
    Integer = 2,
    String = 3,
}
