namespace Trailvex.Engine;

/// <summary>Fades or locks everything below its object at once.</summary>
public class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;
    public bool Interactable { get; set; } = true;
    public bool BlocksRaycasts { get; set; } = true;
}
