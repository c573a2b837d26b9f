/*
 * Gives the shared attack popup its barricade form: a title, a backdrop, the noun for the message
 * about distance, and one picture whose sprite the inherited Setup fills.
 */
namespace Trailvex.Client.Map;

[Template("ui/AttackBarricade")]
public class AttackBarricadeModalPV : AttackObstacleModalPV<AttackBarricadeModalPVC, AttackBarricadeModalPV>, ILayout<AttackBarricadeModalPV>
{
    protected override string obstacleName => "barricade";

    public static Element Layout(AttackBarricadeModalPV v) =>
        v.Popup("Barricade", "meadow", Ui.Image().As(out v.obstacleImage).Size(250, 250).Place(Align.Bottom, 0, 22));
}
