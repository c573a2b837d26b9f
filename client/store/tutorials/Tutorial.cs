using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>An authored tutorial: when it may show, what it says step by step, and what is learned with it.</summary>
public partial class Tutorial : Asset
{
    public Operation Operator;

    /// <summary>Without any the tutorial never shows.</summary>
    public Condition[] Conditions = [];

    /// <summary>What lies over the screen meanwhile.</summary>
    public Color ScrimColor = Palette.Ink.WithAlpha(0.7f);

    public State[] States = [];
    public bool CompletesSelfWhenDone;
    public Tutorial[] CompletesOthersWhenDone = [];

    /// <summary>How the conditions combine.</summary>
    public enum Operation
    {
        All = 0,
        Any = 1,
    }
}
