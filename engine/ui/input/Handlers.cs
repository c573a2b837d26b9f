namespace Trailvex.Engine;

/// <summary>Finds and calls the components that handle input.</summary>
internal static class Handlers
{
    /// <summary>The nearest object, from <paramref name="from"/> upwards, with an enabled handler of that type.</summary>
    public static SceneObject? Find<T>(SceneObject? from) where T : class
    {
        for (var o = from; o.Exists(); o = o.Transform.Parent?.SceneObject)
        {
            if (On<T>(o).Any())
                return o;
        }
        return null;
    }

    /// <summary>Calls all enabled handlers of one object.</summary>
    public static void Call<T>(SceneObject? on, Action<T> call) where T : class
    {
        if (!on.Exists())
            return;
        foreach (var handler in On<T>(on).ToList())
        {
            try
            { call(handler); }
            catch (Exception error) { EngineLog.Exception(error, on); }
        }
    }

    private static IEnumerable<T> On<T>(SceneObject o) where T : class =>
        o.Components.Where(component => component.IsActiveAndEnabled).OfType<T>();
}
