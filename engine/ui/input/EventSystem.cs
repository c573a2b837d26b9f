namespace Trailvex.Engine;

/// <summary>Turns what the player does into calls of the handlers on the screen. While it is disabled no control hears of pointer, submit or text.</summary>
public class EventSystem : Component
{
    /// <summary>The one that handles input now: the last one enabled.</summary>
    public static EventSystem? Current => throw new NotImplementedException();

    /// <summary>The object that takes keys and text.</summary>
    public SceneObject? Selected { get; set; }

    public bool IsPointerOverUi => throw new NotImplementedException();
}
