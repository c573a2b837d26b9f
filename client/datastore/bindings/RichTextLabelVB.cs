namespace Trailvex.Client.Datastore;

/// <summary>Shows a stored value in a label, inside a rich-text template.</summary>
public class RichTextLabelVB : DataStoreViewBinding
{
    public string Path = "";

    /// <summary>Defaults to the label on this object.</summary>
    public Label? Label;

    /// <summary>May hold "{value}", "{valueUppercase}" and "{valueLowercase}".</summary>
    public string TextTemplate = "{value}";

    protected override void Start()
    {
        Label ??= GetComponent<Label>();
        Follow<object?>(Path, OnValueUpdatedHandler, init: true);
    }

    protected virtual void OnValueUpdatedHandler(object? value)
    {
        var text = value?.ToString() ?? "";
        Label!.Text = TextTemplate
            .Replace("{value}", text)
            .Replace("{valueUppercase}", text.ToUpperInvariant())
            .Replace("{valueLowercase}", text.ToLowerInvariant());
    }
}
