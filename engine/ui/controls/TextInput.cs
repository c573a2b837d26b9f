namespace Trailvex.Engine;

public class TextInput : Selectable, IPointerClickHandler, ISubmitHandler, IBeginDragHandler, IDragHandler
{
    public TextInput()
    {
        OnValueChanged = new(this);
        OnEndEdit = new(this);
    }

    public string Text { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public void SetTextWithoutNotify(string text) => throw new NotImplementedException();

    public InputContent Content { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// <summary>Shows the text, and decides how it looks.</summary>
    public Label TextLabel { get; set; } = null!;

    /// <summary>Shown while the field is empty.</summary>
    public Label? Placeholder { get; set; }

    /// <summary>The longest text in characters as a player counts them; 0 is without limit.</summary>
    public int CharacterLimit { get; set; }

    public bool IsFocused => throw new NotImplementedException();

    /// <summary>Selects the field, ready for typing.</summary>
    public void Focus() => throw new NotImplementedException();

    public BoundEvent<string> OnValueChanged { get; }

    /// <summary>Raised when the player presses Enter or leaves the field.</summary>
    public BoundEvent<string> OnEndEdit { get; }

    public virtual void OnPointerClick(PointerEvent e) => throw new NotImplementedException();
    public virtual void OnSubmit() => throw new NotImplementedException();
    public virtual void OnBeginDrag(PointerEvent e) => throw new NotImplementedException();
    public virtual void OnDrag(PointerEvent e) => throw new NotImplementedException();
}
