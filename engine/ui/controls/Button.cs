namespace Trailvex.Engine;

public class Button : Selectable, IPointerClickHandler, ISubmitHandler
{
    public Button() => OnClick = new(this);

    public BoundEvent OnClick { get; }

    public virtual void OnPointerClick(PointerEvent e) => throw new NotImplementedException();
    public virtual void OnSubmit() => throw new NotImplementedException();
}
