namespace Trailvex.Client.UI;

/// <summary>A score bar with the icon of the current tier.</summary>
public class TieredScoreMeter : Component
{
    internal Tier[] tiers = [];
    internal Image meter = null!;
    internal Label readout = null!;

    /// <summary>Shows the tier's icon and hides the other tiers' slots.</summary>
    public void SetTier(int tier)
    {
        if (tier < 0 || tier >= tiers.Length)
        {
            EngineLog.Write(LogKind.Error, "Invalid tier index supplied.", this);
            return;
        }

        var reached = tiers[tier];
        reached.slot.Sprite = reached.icon;
        foreach (var other in tiers)
            other.slot.SceneObject.SetActive(other.slot == reached.slot);
    }

    public void SetScore(int score, int total)
    {
        meter.FillAmount = (float)score / total;
        readout.Text = $"{score}/{total}";
    }

    public record Tier(Image slot, Sprite? icon);
}
