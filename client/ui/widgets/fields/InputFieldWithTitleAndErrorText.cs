using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>A text field with a title above it, and an error state with its own border and a message below.</summary>
public partial class InputFieldWithTitleAndErrorText : Component
{
    public bool DisplayFieldTitle = true;

    /// <summary>
    /// Selects <see cref="KeyboardInputFieldElement"/> instead of <see cref="RichTextInputFieldElement"/>. Only the selected one must be set.
    /// </summary>
    public bool UseKeyboardInputField;
    public string? FieldTitle;
    public string? FieldPlaceholderText;
    public InputContent KeyboardInputType;
    public InputContent RichTextInputType;

    internal Label TitleTextElement = null!;
    internal Label PlaceholderTextElement = null!;
    internal Label ErrorTextElement = null!;
    internal TextInput? KeyboardInputFieldElement;
    internal TextInput? RichTextInputFieldElement;
    internal Graphic NormalBorder = null!;
    internal Graphic ErrorBorder = null!;

    /// <summary>Null while the title is hidden; setting null hides it.</summary>
    public string? TitleText
    {
        get => TitleTextElement.SceneObject.ActiveSelf ? TitleTextElement.Text : null;
        set
        {
            TitleTextElement.SceneObject.SetActive(value != null);
            if (value != null)
                TitleTextElement.Text = value;
        }
    }

    public string? PlaceholderText { get => PlaceholderTextElement.Text; set => PlaceholderTextElement.Text = value!; }
    public string ErrorText => ErrorTextElement.Text;
    public string CurrentInput => Field.Text;

    /// <summary>The input selected by <see cref="UseKeyboardInputField"/>.</summary>
    internal TextInput Field => (UseKeyboardInputField ? KeyboardInputFieldElement : RichTextInputFieldElement)!;

    public void SetError(string? errorMessage) => ShowError(errorMessage, hasError: true);

    public void SetText(string? text) => Field.Text = text ?? "";

    public void ResetState(bool alsoResetInput)
    {
        if (alsoResetInput)
            SetText(null); // first, because a change listener may set an error for the empty field
        ShowError(null, hasError: false);
    }

    /// <summary>Shows <see cref="FieldTitle"/>, or an empty title when it is null.</summary>
    public void UpdateFieldTitleInEditor() => TitleText = DisplayFieldTitle ? FieldTitle ?? "" : null;

    public void UpdateFieldPlaceholderInEditor() => PlaceholderText = FieldPlaceholderText ?? "";
    public void UpdateInputTypeInEditor() => Field.Content = UseKeyboardInputField ? KeyboardInputType : RichTextInputType;

    protected override void Awake()
    {
        UpdateInputTypeInEditor();
        // Passwords are not sanitised: they must stay exactly as typed.
        if (Field.Content is not (InputContent.Password or InputContent.Pin))
            Field.SceneObject.AddComponent<InputFieldNoBoxesSanitizer>();
    }

    protected override void Start() => (TitleText, PlaceholderText) = (DisplayFieldTitle ? FieldTitle : null, FieldPlaceholderText);

    private void ShowError(string? message, bool hasError)
    {
        NormalBorder.SceneObject.SetActive(!hasError);
        ErrorBorder.SceneObject.SetActive(hasError);
        ErrorTextElement.Text = message!;
    }
}
