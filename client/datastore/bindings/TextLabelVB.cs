namespace Trailvex.Client.Datastore;

/// <summary>Writes a value into a label as it stands; tags in it show as text.</summary>
public class TextLabelVB : DataStoreViewBinding
{
    public string path = "";

    /// <summary>When the layout names none: the label of its own object, or that of its child "Text".</summary>
    public Label? label;

    protected override void Start()
    {
        label ??= GetComponent<Label>() ?? Transform.Find("Text")?.GetComponent<Label>();
        Follow<object?>(path, value => label!.Text = Label.Escape(value?.ToString() ?? ""), init: false);
    }
}
