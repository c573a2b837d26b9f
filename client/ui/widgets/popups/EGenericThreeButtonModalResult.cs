namespace Trailvex.Client.UI;

public enum EGenericThreeButtonModalResult
{
    None = 0,
    Button1 = 1,
    Button2 = 2,
    Button3 = 3,

    /// <summary>Dismissed, or answered with a button that means the same.</summary>
    Cancelled = 4,
}
