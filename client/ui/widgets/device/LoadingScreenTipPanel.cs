/*
 * Shows a tip as soon as the panel is enabled and replaces it at a fixed interval. The routine
 * started in OnEnable chooses the pool of tips on each round, and DisplayNewTip draws one at
 * random, so a tip may repeat.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.UI;

/// <summary>Cycles through random tips for the player's level.</summary>
public class LoadingScreenTipPanel : Component
{
    internal Label? tipTitleReference;
    internal Label tipTextReference = null!;
    internal LoadingTips tips = null!;
    internal int Tier2LevelRequirement = 2;
    internal int Tier3LevelRequirement = 6;

    /// <summary>Seconds between tips.</summary>
    internal float tipRefreshTime = 5;

    public void SetAndDisplayTips(int level)
    {
        List<string> known = [.. tips.BasicTips];
        // With the defaults, level 1 gets basic tips, level 3 adds tier 2 and level 6 adds tier 3.
        // Taking the minimum means that whoever gets tier 3 tips also gets tier 2, even if the
        // requirements are swapped.
        if (level >= Math.Min(Tier2LevelRequirement, Tier3LevelRequirement))
            known.AddRange(tips.Tier2tips);
        if (level >= Tier3LevelRequirement)
            known.AddRange(tips.Tier3tips);
        DisplayNewTip(known);
    }

    /// <summary>Shows a random tip; an empty list leaves the text unchanged.</summary>
    public void DisplayNewTip(List<string> tips)
    {
        if (tips.Count > 0)
            tipTextReference.Text = tips[Randomness.Effects.Next(tips.Count)];
    }

    public async FrameTask SetNewTipPeriodically(float waitTime, CancellationToken token)
    {
        while (true)
        {
            // Tested on each round, because the controller may appear while the panel is showing.
            if (ScriptableSingleton<PlayerController>.InstanceExists)
                SetAndDisplayTips(PlayerController.Instance.LocalPlayerLevel);
            else
                DisplayNewTip([.. tips.BootstrapperOnlyTips, .. tips.BasicTips]);
            await FrameTask.Delay(TimeSpan.FromSeconds(waitTime), token: token);
        }
    }

    protected override void OnEnable() => StartRoutine(token => SetNewTipPeriodically(tipRefreshTime, token));
}
