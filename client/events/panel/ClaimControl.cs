using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The layout that score rows and the rank block share: a claim button with its marker, and the check mark that replaces it.</summary>
internal static class ClaimControl
{
    public static Element Layout(Action onClaim, out Button button, out SceneObject claimableBlip, out SceneObject claimedCheckmark)
    {
        var blip = Parts.Badge(Palette.Card).Set(badge => badge.Show("!")).Place(Align.TopRight, 9, 10);
        var check = Ui.Layer(Parts.Icon("check", Palette.Card, 26).Place(Align.Center)).Back(new(Palette.Teal, 22)).Size(44, 44).Place(Align.Right, -8);
        (claimableBlip, claimedCheckmark) = (blip.Object, check.Object);
        return Ui.Layer(Parts.Button("Claim", onClaim, Look.Main).As(out button).Fill(), blip, check).Size(124, 60);
    }
}
