namespace Trailvex.Client;

/// <summary>An authored tutorial: when it may show and what it then does.</summary>
public partial class Tutorial : Asset
{
    public Operation Operator;

    /// <summary>Without any the tutorial never shows.</summary>
    public Condition[] Conditions = [];

    /// <summary>How the conditions combine.</summary>
    public enum Operation
    {
        All = 0,
        Any = 1,
    }
}
