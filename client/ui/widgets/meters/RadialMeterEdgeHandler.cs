namespace Trailvex.Client.UI;

/// <summary>Keeps an end piece at the end of a filled ring.</summary>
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
