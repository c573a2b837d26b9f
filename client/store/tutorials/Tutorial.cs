using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>An authored tutorial: when it may show, what it says step by step, and what is completed with it. It is stored by its asset name.</summary>
public partial class Tutorial : Asset
{
    public Operation Operator;

    /// <summary>Without any the tutorial never shows. Completion stops it only if a condition says so.</summary>
    public Condition[] Conditions = [];

    /// <summary>Dims the screen around the framed object.</summary>
    public Color ScrimColor = Palette.Ink.WithAlpha(0.7f);

    public State[] States = [];
    public bool CompletesSelfWhenDone;
    public Tutorial?[]? CompletesOthersWhenDone;

    /// <summary><see cref="NextTutorial"/> follows the last state, unless it is completed.</summary>
    public bool PushesAnother;

    public Tutorial? NextTutorial;

    /// <summary>How the conditions combine.</summary>
    public enum Operation
    {
        All = 0,
        Any = 1,
    }
}
