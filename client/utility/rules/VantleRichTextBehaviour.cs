/*
 * Resolves a text and a colour value against each context received and writes the results to a
 * label. OnContextUpdate chooses what to evaluate and starts the work without waiting for it; the
 * async part then finishes the text before it begins the colour. The defaults captured on enabling
 * replace a result of the wrong kind.
 */
namespace Trailvex.Client.Utility;

/// <summary>Writes a value, its colour or both into a label.</summary>
public abstract class VantleRichTextBehaviour<T> : VantleBehaviour<T> where T : class
{
    /// <summary>Defaults to the label on this object.</summary>
    public Label? TextComponent;

    public bool ControlsTextContent;
    public bool ControlsTextColor;
    public IValue? Value = new StringValue();
    public IValue? ColorValue = new ColorValue();

    public string? DefaultText { get; private set; }
    public Color DefaultColor { get; private set; }

    // Null when the value can't be provided in this kind of context.
    protected IValue<T>? VantleTextValue => Value as IValue<T>;
    protected IValue<T>? VantleColorValue => ColorValue as IValue<T>;

    public override void OnContextUpdate(T? context)
    {
        if (!TextComponent.Exists())
            return;
        // Null here means "leave alone": the flag is off, or the value can't be provided for this
        // type of context.
        var text = ControlsTextContent ? VantleTextValue : null;
        var color = ControlsTextColor ? VantleColorValue : null;
        if (context == null || (text == null && color == null))
            TextComponent.Text = DefaultText ?? "";
        else
            OnContextUpdateAsync(context, text, color).Forget();
    }

    protected override void Awake()
    {
        base.Awake();
        TextComponent ??= GetComponent<Label>();
    }

    protected override void CaptureDefaults() =>
        (DefaultText, DefaultColor) = TextComponent.Exists() ? (TextComponent.Text, TextComponent.Color) : (null, Color.Black);

    private async FrameTask OnContextUpdateAsync(T context, IValue<T>? text, IValue<T>? color)
    {
        if (text != null)
        {
            var provided = await text.ProvideValueAsync(context);
            // The label may have been destroyed during the await, so it is checked again before
            // the write.
            if (TextComponent.Exists())
                TextComponent.Text = (provided as ITextValue)?.AsString() ?? DefaultText ?? "";
        }

        if (color != null)
        {
            var provided = await color.ProvideValueAsync(context);
            if (TextComponent.Exists())
                TextComponent.Color = (provided as ColorValue)?.Value ?? DefaultColor;
        }
    }
}
