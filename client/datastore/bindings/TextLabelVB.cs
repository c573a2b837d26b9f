namespace Trailvex.Client.Datastore;

/// <summary>Shows a stored value in a label as plain text, with its tags escaped.</summary>
public class TextLabelVB : DataStoreViewBinding
{
    public string path = "";

    /// <summary>Defaults to the label on this object, or on its child "Text".</summary>
    public Label? label;

    protected override void Start()
    {
        label ??= GetComponent<Label>() ?? Transform.Find("Text")?.GetComponent<Label>();
        Follow<object?>(path, value => label!.Text = Label.Escape(value?.ToString() ?? ""), init: false);
    }
}
