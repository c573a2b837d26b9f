/*
 * Binds the shared attack controller to the barricade view, adding nothing.
 */
namespace Trailvex.Client.Map;

public class AttackBarricadeModalPVC : AttackObstacleModalPVC<AttackBarricadeModalPVC, AttackBarricadeModalPV>;
