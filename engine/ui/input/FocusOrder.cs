using System.Numerics;

namespace Trailvex.Engine;

/// <summary>The Tab order: reading order among the controls that the pointer could reach.</summary>
internal static class FocusOrder
{
    public static SceneObject? Next(SceneObject? from, bool backwards)
    {
        var controls = SceneObject.FindAll<Selectable>().Where(control => control.IsActiveAndEnabled && control.IsInteractable && IsInSight(control))
            .OrderByDescending(control => MathF.Round(Middle(control).Y)).ThenBy(control => Middle(control).X)
            .Select(control => control.SceneObject).ToList();
        if (controls.Count == 0)
            return null;
        var index = from == null ? -1 : controls.IndexOf(from);
        if (index < 0)
            return backwards ? controls[^1] : controls[0];
        return controls[(index + (backwards ? controls.Count - 1 : 1)) % controls.Count];
    }

    /// <summary>A control covered by a popup can't be focused either.</summary>
    private static bool IsInSight(Selectable control) =>
        Handlers.Find<Selectable>(UiFrame.Pick(control.Transform.ToScreen(Middle(control)))?.SceneObject) == control.SceneObject;

    private static Vector2 Middle(Selectable control) => control.Transform.ToWorld(control.Transform.Rect.Center);
}
