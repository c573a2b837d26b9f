/*
 * Starts a new tween on each enable and kills it on disable, so it doesn't keep turning a hidden
 * wheel.
 */
namespace Trailvex.Client.UI;

/// <summary>Spins its wheel while it is enabled.</summary>
public class LoadingSpinnerRoot : Component
{
    internal RectTransform LoadingWheel = null!;

    private Tween? spinner;

    protected override void OnEnable() => spinner = UI.LoadingWheel.Turn(LoadingWheel);

    protected override void OnDisable()
    {
        spinner?.Kill();
        spinner = null;
    }
}
