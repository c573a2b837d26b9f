using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>An authored tutorial: its conditions, its steps, and the tutorials that it marks as completed. Completion is saved by asset name.</summary>
public partial class Tutorial : Asset
{
    public Operation Operator;

    /// <summary>An empty array means the tutorial never shows. Being completed doesn't stop it from showing unless a condition tests for that.</summary>
    public Condition[] Conditions = [];

    /// <summary>Dims the screen around the framed object.</summary>
    public Color ScrimColor = Palette.Ink.WithAlpha(0.7f);

    public State[] States = [];
    public bool CompletesSelfWhenDone;
    public Tutorial?[]? CompletesOthersWhenDone;

    /// <summary>Whether <see cref="NextTutorial"/> starts after the last state, unless it is already completed.</summary>
    public bool PushesAnother;

    public Tutorial? NextTutorial;

    /// <summary>How the conditions combine.</summary>
    public enum Operation
    {
        All = 0,
        Any = 1,
    }
}
