namespace Trailvex.Client.UI;

/// <summary>The tips shown on loading screens.</summary>
public class LoadingTips : Asset, IAuthoredCheck
{
    /// <summary>Shown only at start-up, before the player controller exists.</summary>
    public List<string> BootstrapperOnlyTips = [];
    public List<string> BasicTips = [];
    public List<string> Tier2tips = [];
    public List<string> Tier3tips = [];

    public IEnumerable<string> Check()
    {
        if (BasicTips.Count == 0)
            yield return "It needs basic tips, which everybody gets.";
        if (BootstrapperOnlyTips.Concat(BasicTips).Concat(Tier2tips).Concat(Tier3tips).Any(string.IsNullOrWhiteSpace))
            yield return "A tip is empty.";
    }
}
