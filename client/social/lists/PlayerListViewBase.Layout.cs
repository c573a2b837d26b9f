using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

// Layout parts shared by the lists.
public abstract partial class PlayerListViewBase
{
    /// <summary>Scrolls the content, with the refresh icon above its top edge.</summary>
    internal static Element<ScrollView> PullableScroll(out Image icon, params Element[] content)
    {
        var above = Parts.Icon("refresh", Palette.InkSoft, 32).As(out icon).Place(Align.Top);
        (above.Transform.Pivot, above.Transform.AnchoredPosition) = (new(0.5f, 0.5f), new(0, 30));
        return Ui.Scroll(out _, Ui.Column([above, .. content, Ui.Space(4)]).Gap(12));
    }

    internal static Element PullHint() => Ui.Text("Pull down to refresh", Look.Small.At(Align.Center)).Padding(0, 6);

    /// <summary>The column that the rows are added to.</summary>
    internal Element Rows<TItem>(params Element[] heading) where TItem : PlayerListItem, ILayout<TItem>, new() =>
        FillWith<TItem>(Ui.Column(heading).Gap(12));

    /// <summary>Placeholder rows with a spinner on the first. Inactive until a load begins.</summary>
    internal Element LoadingRows(int count)
    {
        var ring = Parts.Arc(Palette.InkSoft, 0.7f, 5).Size(32, 32).Place(Align.Center);
        var others = Enumerable.Range(1, count - 1).Select(_ => Parts.Placeholder());
        var blocks = Ui.Column([Ui.Layer(Parts.Placeholder(), ring), .. others]).Gap(12).Inactive().With(out LoadingWheel wheel);
        (wheel.Wheel, loadingWheel) = (ring.Transform, wheel);
        return blocks;
    }

    /// <summary>A pull-to-refresh scroll view, for a list that doesn't share one with another list.</summary>
    protected Element OwnScroll(params Element[] content)
    {
        var scroll = PullableScroll(out refreshIcon, content).As(out scrollRect);
        scrollRect.OnValueChanged.Bind(OnScroll);
        scrollRect.OnDragEnded.Bind(CheckForManualRefresh);
        return scroll;
    }

    /// <summary>Makes the element the one that <see cref="Show"/> and <see cref="Hide"/> fade. It starts transparent, with input disabled.</summary>
    internal Element Faded(Element list)
    {
        list.With(out canvasGroup);
        canvasGroup.Alpha = 0;
        SetTakesInput(false);
        return list;
    }
}
