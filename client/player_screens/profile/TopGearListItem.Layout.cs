using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

public partial class TopGearListItem : ILayout<TopGearListItem>
{
    /// <summary>The podium's heights, by rank.</summary>
    private static readonly float[] steps = [190, 152, 132];

    public static Element Layout(TopGearListItem v) => Ui.Layer(
        Ui.Image().As(out v.Image).Size(116, 116).Place(Align.Center, 0, -8),
        Ui.Text("", Look.Cap.On(Palette.Paper)).As(out v.Level).Back(new(Palette.Night, 10)).Padding(8, 5).Place(Align.TopLeft, 8, -8)
    ).Size(156, steps[0]).To<Shape>().As(out v.Background).Set(ground => ground.Style = new(Palette.Sand, new Corners(22, 22, 0, 0)));

    /// <summary>Sets the podium height for a zero-based rank, and moves the second place left of the first.</summary>
    internal void StandOnStep(int rank)
    {
        var size = SceneObject.GetComponent<LayoutElement>()!;
        size.PreferredHeight = size.MinHeight = steps[Math.Min(rank, steps.Length - 1)];
        if (rank == 1)
            Transform.SiblingIndex = 0;
    }
}
