namespace Trailvex.Client;

/// <summary>Turns its wheel for as long as it is seen.</summary>
public class LoadingSpinnerRoot : Component
{
    internal RectTransform LoadingWheel = null!;

    private Tween? spinner;

    protected override void OnEnable() => spinner = Client.LoadingWheel.Turn(LoadingWheel);

    protected override void OnDisable()
    {
        spinner?.Kill();
        spinner = null;
    }
}
