using Trailvex.Client.Player;
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>One player statistic, with a trend arrow for recent values.</summary>
public partial class StatisticsListItem : ListItem
{
    internal Label StatisticName = null!;
    internal Label NumericValue = null!;
    internal Image Image = null!;

    /// <param name="limitedTimeWindow">Shows the recent value instead of the all-time one.</param>
    public void ShowStatistic(StatisticDisplay statisticDisplay, PlayerStatisticDetail? statisticDetail, bool limitedTimeWindow)
    {
        var unit = PlayerController.Instance.PreferredMeasurement.ToString();
        var value = (limitedTimeWindow ? statisticDetail?.Recent : statisticDetail?.All) ?? 0;
        var isDistance = statisticDisplay.ConvertToPreferredDistanceUnit;
        Image.Sprite = statisticDisplay.Image;
        StatisticName.Text = (isDistance ? string.Format(statisticDisplay.Name, unit) : statisticDisplay.Name).ToUpperInvariant();
        NumericValue.Text = isDistance ? statisticDisplay.ToStringPreferredUnit(value, unit) : statisticDisplay.ToString(value);
        if (limitedTimeWindow && statisticDetail?.Trend is { } trend and not StatisticTrend.None)
            NumericValue.Text += $" <sprite name={(trend == StatisticTrend.Upward ? "trendUp" : "trendDown")}>";
    }
}
