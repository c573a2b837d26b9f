using Trailvex.Client.Player;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Shows how many of an item the player has. The count is read when the component is enabled, not observed.</summary>
public class ItemCountMeter : Component
{
    internal BaseItemAssetReference itemAssetRef = null!;
    internal Label countLabel = null!;

    /// <summary>Whether a count of <see cref="excessCount"/> or more is shown in <see cref="excessColor"/>.</summary>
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
