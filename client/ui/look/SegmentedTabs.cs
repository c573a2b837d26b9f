namespace Trailvex.Client.UI;

/// <summary>A row of tabs, exactly one of which is selected.</summary>
public class SegmentedTabs : ToggleGroup
{
    private Toggle[] pieces = [];

    /// <summary>The index of the selected tab. Changing it invokes the callback, as a click does.</summary>
    public int Chosen
    {
        get => Array.FindIndex(pieces, piece => piece.IsOn);
        set
        {
            pieces[value].IsOn = true;
            foreach (var other in pieces.Where(piece => piece != pieces[value]))
                other.SetIsOnWithoutNotify(false); // a group does this only while it is active
        }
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
