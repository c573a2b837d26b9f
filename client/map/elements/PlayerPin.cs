namespace Trailvex.Client.Map;

/// <summary>The player's marker on the map. Its position is that of its tip.</summary>
public class PlayerPin : Component, ILayout<PlayerPin>
{
    public static Element Layout(PlayerPin v) => Ui.Image("art/map/pin").Size(80, 108).Place(Align.TopLeft).Name("Pin").Set(picture =>
    {
        picture.RaycastTarget = false;
        picture.Transform.Pivot = new(0.5f, 0.08f);
    });

    public void SetProgressOnConnector(PlatformConnector connector, float progress) =>
        Transform.Position = connector.lineRenderer.Transform.ToWorld(connector.lineRenderer.PointAt(progress));
}
