/*
 * Turns pointer, key and text input into edits of a TextEditor, and shows the result through a
 * label and a TextArea. Typing and key commands that change the text or caret go through Edit,
 * which raises OnValueChanged only if the text differs; the pointer moves the caret through Point.
 * Build has to run before the field is used, but Text and Content can be set earlier, as the
 * display methods wait for the area. Focus arrives in OnSelected, which also ends the edit. A
 * masked label has one dot per text element, so Shown maps indexes to it and Point maps them back.
 */
using System.Globalization;
using System.Numerics;

namespace Trailvex.Engine;

/// <summary>A field to type into, in one line or several.</summary>
public class TextInput : Selectable, IPointerClickHandler, IDragHandler, IDragAxis, ITextHandler
{
    private const char Dot = '•';

    private readonly TextEditor editor = new();
    private TextArea area = null!;
    /// <summary>
    /// Set by a press, so that focus gained after it leaves the caret where the pointer put it; a
    /// change of focus clears it.
    /// </summary>
    private bool isChosenByPointer;

    public TextInput()
    {
        OnValueChanged = new(this);
        OnEndEdit = new(this);
        OnEnter = new(this);
    }

    /// <summary>The label that displays the text; its style is the field's text style.</summary>
    public Label TextLabel { get; private set; } = null!;

    /// <summary>Shown while the field is empty.</summary>
    public Label Placeholder { get; private set; } = null!;

    /// <summary>Setting it from code also raises <see cref="OnValueChanged"/>.</summary>
    public string Text
    {
        get => editor.Text;
        set => Set(value, notify: true);
    }

    public InputContent Content
    {
        get => editor.Content;
        set
        {
            // The existing text is not filtered again; only later insertions follow the new rules,
            // while masking and line count change at once.
            editor.Content = value;
            ShowText();
        }
    }

    /// <summary>The maximum length in text elements (characters as a player counts them); 0 is unlimited.</summary>
    public int CharacterLimit
    {
        get => editor.Limit;
        // A lower limit cuts nothing from the present text; it only restricts later insertions.
        set => editor.Limit = value;
    }

    public bool IsFocused { get; private set; }
    public BoundEvent<string> OnValueChanged { get; }

    /// <summary>Raised when the player presses Enter or leaves the field.</summary>
    public BoundEvent<string> OnEndEdit { get; }

    /// <summary>Raised after <see cref="OnEndEdit"/> when the player has pressed Enter in a field of one line.</summary>
    public BoundEvent<string> OnEnter { get; }

    /// <summary>
    /// Unlike other controls, a field shows its focus after a touch too, since the player has to
    /// see where typing goes.
    /// </summary>
    private protected override bool ShowsFocus => true;

    private bool IsMasked => Content is InputContent.Password or InputContent.Pin;

    public void SetTextWithoutNotify(string text) => Set(text, notify: false);

    /// <summary>Selects the field, ready for typing.</summary>
    public void Focus()
    {
        // IsFocused doesn't change here but in OnSelected, when the selection reaches the field.
        if (EventSystem.Current is { } system && IsActiveAndEnabled && IsInteractable)
            system.Selected = SceneObject;
    }

    /// <summary>Creates the field's child objects. Its layout calls this once.</summary>
    internal void Build(string placeholder, TextStyle style)
    {
        area = AddPart<TextArea>("Text Area", Transform);
        area.Mask = MaskMode.Inside;
        Placeholder = AddPart<Label>("Placeholder", area.Transform);
        TextLabel = AddPart<Label>("Text", area.Transform);
        (area.Label, area.Resized) = (TextLabel, ShowCaret);
        (Placeholder.Style, Placeholder.Text) = (style with { Color = style.Color with { A = style.Color.A * 0.6f } }, placeholder);
        (TextLabel.Style, TextLabel.IsPlain) = (style, true);
    }

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (e.Button != 0 || !IsInteractable)
            return;
        isChosenByPointer = true;
        Point(e, select: false);
    }

    /// <summary>Consumes the click, so that it doesn't reach the row around the field.</summary>
    public virtual void OnPointerClick(PointerEvent e) { }

    /// <summary>
    /// The anchor stays where the press put it, so the drag extends the selection from there.
    /// </summary>
    public virtual void OnDrag(PointerEvent e) => Point(e, select: true);

    /// <summary>
    /// A field without focus takes no drag, which leaves it to a scroll view around it. With focus,
    /// one line takes only sideways drags, several lines take both directions.
    /// </summary>
    bool IDragAxis.Takes(Vector2 way) => IsFocused && (Content == InputContent.MultiLine || MathF.Abs(way.X) > MathF.Abs(way.Y));

    void ITextHandler.OnText(string text)
    {
        if (IsInteractable)
            Edit(() => editor.Insert(text));
    }

    bool ITextHandler.OnKey(KeyCode key, KeyModifiers modifiers)
    {
        if (!IsInteractable)
            return false;
        var select = modifiers.HasFlag(KeyModifiers.Shift);
        var word = (modifiers & (KeyModifiers.Command | KeyModifiers.Alt)) == KeyModifiers.Command; // Control with Alt is AltGr, which types a character
        switch (key)
        {
            case KeyCode.Enter when Content == InputContent.MultiLine:
                Edit(() => editor.Insert("\n"));
                break;
            case KeyCode.Enter:
                // Losing the selection makes OnSelected raise OnEndEdit, so this has to come
                // before OnEnter.
                EventSystem.Current?.Selected = null;
                OnEnter.Invoke(Text);
                break;
            case KeyCode.Backspace:
                Edit(() => editor.Delete(forwards: false, word));
                break;
            case KeyCode.Delete:
                Edit(() => editor.Delete(forwards: true, word));
                break;
            case KeyCode.Left or KeyCode.Right:
                // Moves of the caret use Edit as well; the text stays equal, so only the caret is
                // redrawn and no event follows.
                Edit(() => editor.Step(key == KeyCode.Right, word, select));
                break;
            case KeyCode.Up or KeyCode.Down:
                Edit(() => editor.MoveTo(LineBeside(key == KeyCode.Up), select));
                break;
            case KeyCode.Home:
                Edit(() => editor.MoveTo(0, select));
                break;
            case KeyCode.End:
                Edit(() => editor.MoveTo(Text.Length, select));
                break;
            case KeyCode.A when word:
                Edit(editor.SelectAll);
                break;
            case KeyCode.C when word:
                Copy();
                break;
            case KeyCode.X when word:
                Edit(Cut);
                break;
            case KeyCode.V when word:
                Edit(() => editor.Insert(Device.Phone.Clipboard));
                break;
            // While the field is interactable, these two alone return false. Keys without a case,
            // such as a plain letter, return true, and their characters come in through OnText.
            case KeyCode.Escape or KeyCode.Tab:
                return false;
        }
        return true;
    }

    internal override void OnSelected(bool selected)
    {
        base.OnSelected(selected);
        // Repeated calls with the same state stop here, so OnEndEdit is raised once for each loss
        // of focus.
        if (IsFocused == selected)
            return;
        IsFocused = selected;
        // Focus gained by keys or from code starts at the end of the text.
        if (selected && !isChosenByPointer)
            editor.MoveTo(Text.Length, select: false);
        isChosenByPointer = false;
        ShowCaret();
        GameLoop.Main?.Window.EditText(selected ? InputEvent.PixelsOf(Transform) : null);
        // This comes last, so that handlers find the field already unfocused and its text input
        // closed.
        if (!selected)
            OnEndEdit.Invoke(Text);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ShowText();
    }

    private T AddPart<T>(string name, RectTransform parent) where T : Component, new()
    {
        // Anchors at opposite corners and no extra size make the part fill its parent.
        // TextArea.Reveal relies on this when it sets the label's size as a difference from the
        // room.
        var part = new SceneObject(name, parent);
        (part.Transform.AnchorMin, part.Transform.AnchorMax, part.Transform.SizeDelta) = (Vector2.Zero, Vector2.One, Vector2.Zero);
        return part.AddComponent<T>();
    }

    private void Set(string? text, bool notify)
    {
        text ??= "";
        // An equal text ends here, so a handler of OnValueChanged may set the same text again
        // without a loop.
        if (Text == text)
            return;
        // A caret at the end stays at the end; another keeps its index, which MoveTo clamps. At 2
        // in "hello" it goes to 1 when the text becomes "a".
        var caret = editor.Caret == Text.Length ? text.Length : editor.Caret;
        // Text set from code passes neither the filter nor the limit.
        editor.Reset(text);
        editor.MoveTo(caret, select: false);
        ShowText();
        if (notify)
            OnValueChanged.Invoke(text);
    }

    private void Edit(Action change)
    {
        var before = Text;
        change();
        if (Text == before)
        {
            ShowCaret();
            return;
        }
        ShowText();
        OnValueChanged.Invoke(Text);
    }

    /// <summary>Copies the selection, unless the field is masked.</summary>
    private void Copy()
    {
        if (!IsMasked && editor.SelectedText.Length > 0)
            Device.Phone.Clipboard = editor.SelectedText;
    }

    private void Cut()
    {
        Copy();
        // The check is repeated because Copy doesn't tell whether it copied; a masked selection
        // must not vanish without reaching the clipboard. Inserting nothing removes the selection.
        if (!IsMasked && editor.SelectedText.Length > 0)
            editor.Insert("");
    }

    private void Point(PointerEvent e, bool select)
    {
        var index = TextLabel.IndexAt(TextLabel.Transform.ToLocal(e.Position));
        // In a masked field the label's index counts dots. For an "e" with a combining accent
        // followed by "x", the element starts are 0 and 2 and the end is 3, so index 1 becomes 2.
        editor.MoveTo(IsMasked ? StringInfo.ParseCombiningCharacters(Text).Append(Text.Length).ElementAt(index) : index, select);
        ShowCaret();
    }

    private int LineBeside(bool above)
    {
        var caret = TextLabel.CaretBefore(Shown(editor.Caret));
        // Half a line height beyond the caret's edge is the middle of the neighbouring line, if
        // lines are equally high.
        var y = above ? caret.YMax + caret.Height / 2 : caret.YMin - caret.Height / 2;
        // With no line on that side, or in a one-line field, the caret goes to the start or end of
        // the text. Masked fields always leave here, so the index below needs no mapping back.
        if (Content != InputContent.MultiLine || !TextLabel.Transform.Rect.Contains(new(0, y)))
            return above ? 0 : Text.Length;
        return TextLabel.IndexAt(new(caret.X, y));
    }

    private void ShowText()
    {
        if (area == null)
            return;
        TextLabel.MaxLines = Content == InputContent.MultiLine ? 0 : 1;
        // One dot stands for each text element, not each char, to match the indexes from Shown.
        TextLabel.Text = IsMasked ? new(Dot, Shown(Text.Length)) : Text;
        Placeholder.SceneObject.SetActive(Text.Length == 0);
        ShowCaret();
    }

    private void ShowCaret()
    {
        if (area == null)
            return;
        // Without focus the text is scrolled back to its start. The area also calls this method
        // when its size changes.
        area.Reveal(IsFocused ? Shown(editor.Caret) : 0, Content == InputContent.MultiLine);
        if (IsFocused)
            area.Mark(Shown(editor.SelectionStart), Shown(editor.SelectionEnd));
        else
            area.Unmark();
    }

    /// <summary>Maps an index of the text to the displayed text, which may be masked.</summary>
    private int Shown(int index) => IsMasked ? new StringInfo(Text[..index]).LengthInTextElements : index;
}
