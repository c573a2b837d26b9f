namespace Trailvex.Engine;

/// <summary>Dispatches input to the handlers on the screen. While it is disabled, no control receives pointer, submit or text events.</summary>
public class EventSystem : Component
{
    private static readonly List<EventSystem> working = [];

    private readonly PointerRouter pointer = new();
    private SceneObject? selected;

    /// <summary>The event system that handles input: the last one enabled. Null while all are disabled.</summary>
    public static EventSystem? Current => working.LastOrDefault();

    /// <summary>The object with the keyboard focus.</summary>
    public SceneObject? Selected
    {
        get => selected.Exists() ? selected : null;
        set
        {
            var (before, after) = (Selected?.GetComponent<Selectable>(), value?.GetComponent<Selectable>());
            selected = value;
            if (before != after)
                before?.OnSelected(false);
            if (selected == value && after is { IsSelected: false })
                after.OnSelected(true);
        }
    }

    public bool IsPointerOverUi => pointer.IsOverUi;

    /// <summary>Whether a text field has the keyboard focus.</summary>
    public bool IsTyping => Selected?.GetComponent<ITextHandler>() != null;

    /// <summary>The back key's handler while this system handles input; when null the key is left to the game.</summary>
    internal Action? Back { get; set; }

    /// <summary>Whether the selection was last moved by keyboard.</summary>
    internal bool IsLedByKeys { get; private set; }

    internal void Handle(InputEvent input, bool isRepeat)
    {
        switch (input.Kind)
        {
            case InputKind.PointerMove:
                pointer.Move(input);
                break;
            case InputKind.PointerDown:
                IsLedByKeys = false;
                Selected = pointer.Press(input);
                break;
            case InputKind.PointerUp:
                pointer.Release(input);
                break;
            case InputKind.PointerLeave:
                pointer.Leave();
                break;
            case InputKind.Wheel:
                pointer.Turn(input);
                break;
            case InputKind.KeyDown:
                HandleKey(input, isRepeat);
                break;
            case InputKind.Text:
                Handlers.Call<ITextHandler>(Selected, handler => handler.OnText(input.Text));
                break;
            case InputKind.Focus when !input.Focused:
                pointer.Cancel();
                break;
        }
    }

    protected override void OnEnable()
    {
        Current?.pointer.Cancel();
        working.Add(this);
    }

    protected override void OnDisable()
    {
        working.Remove(this);
        pointer.Cancel();
    }

    private void HandleKey(InputEvent input, bool isRepeat)
    {
        var taken = false;
        Handlers.Call<ITextHandler>(Selected, handler => taken = handler.OnKey(input.Key, input.Modifiers));
        if (taken)
            return;
        if (input.Key is KeyCode.Enter or KeyCode.Space)
        {
            if (!isRepeat)
                Handlers.Call<ISubmitHandler>(Selected, handler => handler.OnSubmit());
        }
        else if (input.Key == KeyCode.Tab)
        {
            IsLedByKeys = true;
            Selected = FocusOrder.Next(Selected, input.Modifiers.HasFlag(KeyModifiers.Shift));
        }
        else if (input.Key == KeyCode.Escape && Back != null && !isRepeat)
        {
            Input.Take(input.Key);
            Back();
        }
    }
}
