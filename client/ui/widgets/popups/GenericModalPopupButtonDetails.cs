namespace Trailvex.Client.UI;

/// <summary>A button of the three-button popup, and the answer that it gives.</summary>
public class GenericModalPopupButtonDetails(string? label, EGenericThreeButtonModalResult result)
{
    public string? label = label;
    public EGenericThreeButtonModalResult result = result;

    internal bool IsDisplayed => !string.IsNullOrEmpty(label) && result != EGenericThreeButtonModalResult.None;
}
