using System.Numerics;

namespace Trailvex.Engine;

/// <summary>The way of the Tab key: from control to control as one reads, among those that could be touched.</summary>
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

    /// <summary>What a popup covers is out of reach for keys too.</summary>
    private static bool IsInSight(Selectable control) =>
        Handlers.Find<Selectable>(UiFrame.Pick(control.Transform.ToScreen(Middle(control)))?.SceneObject) == control.SceneObject;

    private static Vector2 Middle(Selectable control) => control.Transform.ToWorld(control.Transform.Rect.Center);
}
