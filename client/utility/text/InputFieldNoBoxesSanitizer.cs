using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

/// <summary>Keeps characters out of a text field that the font can't draw.</summary>
public class InputFieldNoBoxesSanitizer : Component
{
    private static readonly ILog log = LogManager.GetLogger(nameof(InputFieldNoBoxesSanitizer));

    /// <summary>The one on the same object, unless the layout says otherwise.</summary>
    public TextInput? inputField;

    protected override void Start()
    {
        inputField ??= GetComponent<TextInput>();
        inputField?.OnValueChanged.AddListener(OnInputFieldTextChanged);
    }

    protected override void OnDestroy() => inputField?.OnValueChanged.RemoveListener(OnInputFieldTextChanged);

    private void OnInputFieldTextChanged(string newInput)
    {
        if (!inputField.Exists())
        {
            log.Warn($"{nameof(OnInputFieldTextChanged)} Input field text changed, but the input field is unset or the component has been destroyed.");
            return;
        }

        var missing = Label.MissingCharacters(newInput);
        if (missing.Length == 0)
            return;
        // Setting the text raises the change event again, this time without missing glyphs.
        inputField.Text = string.Concat(newInput.EnumerateRunes().Where(rune => !missing.EnumerateRunes().Contains(rune)));
    }
}
