namespace Trailvex.Client.UI;

/// <summary>Rotates an end cap to follow the fill amount of a ring.</summary>
public class RadialMeterEdgeHandler : Component
{
    internal Image FillImage = null!;
    internal RectTransform EdgeFill = null!;
    internal RectTransform Edge = null!;

    public float Fill => FillImage.FillAmount;

    protected override void Update()
    {
        EdgeFill.Rotation = Fill * 360;
        Edge.Rotation = -Fill * 360;
    }
}
