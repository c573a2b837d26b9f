namespace Trailvex.Engine;

public class Button : Selectable, IPointerClickHandler, ISubmitHandler
{
    public Button() => OnClick = new(this);

    public BoundEvent OnClick { get; }

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (e.Button == 0)
            Press();
    }

    public virtual void OnSubmit() => Press();

    private void Press()
    {
        if (IsActiveAndEnabled && IsInteractable)
            OnClick.Invoke();
    }
}
