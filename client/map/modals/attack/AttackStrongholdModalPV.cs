/*
 * Extends the attack popup with a second health label and a picture of the stronghold's holder.
 * The layout prepares both a hidden and a revealed header, and the longer Setup chooses between
 * them by the arrival state that the inherited Setup has worked out. That inherited call must
 * therefore come first.
 */
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>Also shows who holds the stronghold, to a player who has arrived there.</summary>
[Template("ui/AttackStronghold")]
public class AttackStrongholdModalPV : AttackObstacleModalPV<AttackStrongholdModalPVC, AttackStrongholdModalPV>, ILayout<AttackStrongholdModalPV>
{
    internal RectTransform popupTransform = null!;
    internal Label headerLabel = null!;
    internal Label healthLabel2 = null!;
    internal Image flavorImage = null!;
    internal Label flavorLabel = null!;
    internal SceneObject flavorObject = null!;
    internal Image headerImage = null!;
    internal SceneObject hiddenFlavorObject = null!;

    protected override string obstacleName => "stronghold";

    public static Element Layout(AttackStrongholdModalPV v)
    {
        var flavor = Ui.Layer(
            Ui.Image().As(out v.flavorImage).Size(140, 140).Place(Align.BottomRight, -10, 44),
            Parts.ChipText().As(out v.flavorLabel).Back(Look.NightChip).Padding(16, 8).Place(Align.BottomRight, -14, 12)).Fill();
        var hidden = Ui.Layer(
            Ui.Image("art/map/stronghold-hidden").Size(400, 250).Place(Align.Bottom),
            Parts.ChipText("Who holds it? Run there and see.").Back(Look.NightChip).Padding(16, 8).Place(Align.Bottom, 0, 12)).Fill();
        var header = Ui.Column(
            Ui.Layer(Ui.Text("LAST STOP", Look.Cap.On(Palette.Paper)).As(out v.headerLabel).Place(Align.TopRight)).Size(120, 40),
            Ui.Text("", Look.Heading.On(Palette.Paper).At(Align.Right)).WithSprites("Pulse").As(out v.healthLabel2)).Place(Align.TopRight, -24, -20);
        // Popup creates the body, so popupTransform can be read only afterwards. The header image
        // doubles as obstacleImage, which lets the inherited Setup put the obstacle's icon into
        // it.
        var root = v.Popup("Stronghold", "dusk", Ui.Image().As(out v.headerImage).Size(270, 270).Place(Align.Bottom, -16, 14), hidden, flavor, header);
        (v.obstacleImage, v.popupTransform) = (v.headerImage, v.popup.Motion.Body.Transform);
        (v.flavorObject, v.hiddenFlavorObject) = (flavor.Object, hidden.Object);
        return root;
    }

    /// <summary>
    /// Gives callers outside the class hierarchy access to the protected method; it too replaces
    /// the rows already in the list.
    /// </summary>
    public static void SpawnAttackStrongholdRewards(AttackObstacleRewardListHandler listHandler, List<RunReward> rewards) => SpawnRewards(listHandler, rewards);

    public void Setup(MapNodeItem_Platform_Obstacle obstacle, DistanceValue distance, int numPulsesOwned, string label, Sprite? sprite)
    {
        // Sets atLocation and the text of healthLabel, both of which are used below.
        Setup(obstacle, distance, numPulsesOwned);
        // Without a sprite the image keeps the one it has, which isn't seen because the flavor is
        // hidden in that case.
        if (atLocation)
            (flavorImage.Sprite, flavorLabel.Text) = (sprite ?? flavorImage.Sprite, label);
        // Arrival, a sprite and a label with visible text are all required. With a sprite but a
        // label of blanks, the flavor stays hidden and the popup sits at 20 instead of -40.
        var showsFlavor = atLocation && sprite != null && !string.IsNullOrWhiteSpace(label);
        popupTransform.AnchoredPosition = new(0, showsFlavor ? -40 : 20);
        headerLabel.Transform.AnchoredPosition = new(0, atLocation ? -20 : 0);
        healthLabel2.Text = healthLabel.Text;
        // Exactly one of the two pictures is active: the hidden one before arrival, the obstacle's
        // own after it.
        hiddenFlavorObject.SetActive(!atLocation);
        headerImage.SceneObject.SetActive(atLocation);
        flavorObject.SetActive(showsFlavor);
    }
}
