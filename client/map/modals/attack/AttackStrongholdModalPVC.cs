/*
 * Adds a Setup that also passes on the holder's label and sprite. It stores its action in the
 * inherited field, which ViewDidAppear runs once, so the last Setup called before then wins.
 */
namespace Trailvex.Client.Map;

public class AttackStrongholdModalPVC : AttackObstacleModalPVC<AttackStrongholdModalPVC, AttackStrongholdModalPV>
{
    /// <param name="label">With the sprite: who holds the stronghold.</param>
    public void Setup(MapNodeItem_Platform_Obstacle obstacle, DistanceValue distance, int numPulsesOwned, string label, Sprite? sprite) =>
        setupAction = () => View!.Setup(obstacle, distance, numPulsesOwned, label, sprite);
}
