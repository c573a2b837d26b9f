using Trailvex.Client.Player;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>How many of an item the player has, as of the moment when it came up.</summary>
public class ItemCountMeter : Component
{
    internal BaseItemAssetReference itemAssetRef = null!;
    internal Label countLabel = null!;

    /// <summary>Shows a count from <see cref="excessCount"/> on in a colour of its own.</summary>
    internal bool useExcessColor;
    internal int excessCount = 10;
    internal Color normalColor = Color.Black;
    internal Color excessColor = Color.Black;

    public async FrameTask UpdateCount(int? forceValue = null)
    {
        var count = forceValue ?? PlayerController.Instance.CountOfAllItem(await itemAssetRef.LoadCached());
        countLabel.Text = count.TryFormatAsVeryLargeNumber();
        if (useExcessColor)
            countLabel.Color = count < excessCount ? normalColor : excessColor;
    }

    protected override void OnEnable() => UpdateCount().Forget();
}
