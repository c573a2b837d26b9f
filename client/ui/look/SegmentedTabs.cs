namespace Trailvex.Client.UI;

/// <summary>Some pieces side by side, one of which is always chosen.</summary>
public class SegmentedTabs : ToggleGroup
{
    private Toggle[] pieces = [];

    /// <summary>From 0. Code that chooses another one is heard too.</summary>
    public int Chosen
    {
        get => Array.FindIndex(pieces, piece => piece.IsOn);
        set => pieces[value].IsOn = true;
    }

    internal void Build(Toggle[] toggles, Action<int>? onChosen)
    {
        pieces = toggles;
        pieces[0].SetIsOnWithoutNotify(true);
        for (var i = 0; i < pieces.Length; i++)
        {
            var number = i;
            pieces[i].Group = this;
            pieces[i].OnValueChanged.Bind(on =>
            {
                if (on)
                    onChosen?.Invoke(number);
            });
        }
    }
}
