namespace Trailvex.Engine;

/// <summary>A control that can be touched and selected, and shows it.</summary>
public class Selectable : Component, IPointerDownHandler, IPointerUpHandler, IPointerEnterHandler, IPointerExitHandler
{
    /// <summary>Its own switch; a <see cref="CanvasGroup"/> above can disable it too.</summary>
    public bool Interactable { get; set; } = true;

    public SelectableTransition Transition { get; set; } = SelectableTransition.ColorTint;
    public Graphic? TargetGraphic { get; set; }
    public ColorBlock Colors { get; set; } = ColorBlock.Default;

    /// <summary>Whether it reacts now: its own switch and those of all groups above are on.</summary>
    public bool IsInteractable => throw new NotImplementedException();

    protected SelectionState State => throw new NotImplementedException();

    public virtual void OnPointerDown(PointerEvent e) => throw new NotImplementedException();
    public virtual void OnPointerUp(PointerEvent e) => throw new NotImplementedException();
    public virtual void OnPointerEnter(PointerEvent e) => throw new NotImplementedException();
    public virtual void OnPointerExit(PointerEvent e) => throw new NotImplementedException();

    protected virtual void DoStateTransition(SelectionState state, bool instant) => throw new NotImplementedException();
}
