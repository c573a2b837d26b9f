namespace Trailvex.Client.UI;

/// <summary>Turns its wheel for as long as it is seen.</summary>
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
