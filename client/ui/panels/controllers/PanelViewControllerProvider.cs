namespace Trailvex.Client.UI;

/// <summary>The registry of one stack's controllers, by panel type.</summary>
public class PanelViewControllerProvider : Asset, IPanelViewControllerProvider
{
    private readonly Dictionary<PanelType, IPanelViewController> controllers = [];

    /// <summary>Registers a controller, replacing a default one made by <see cref="GetOrCreate"/>. Throws if the panel type has any other controller.</summary>
    public void Add(IPanelViewController controller)
    {
        var type = controller.PanelType ?? throw new ArgumentException("The controller has no panel type.", nameof(controller));
        if (Get(type) is PanelViewController && controller is not PanelViewController)
            controllers.Remove(type);
        if (Get(type) != controller)
            controllers.Add(type, controller);
    }

    /// <summary>Unregisters the controller's panel type, even if another controller is registered for it.</summary>
    public void Remove(IPanelViewController controller)
    {
        if (controller.PanelType is { } type)
            controllers.Remove(type);
    }

    public IPanelViewController? Get(PanelType type) => controllers.GetValueOrDefault(type);

    public T? Get<T>(PanelType? type) where T : class, IPanelViewController
    {
        if (type.Exists())
            return Get(type) as T;
        EngineLog.Write(
            LogKind.Error,
            $"[<b>{nameof(PanelViewControllerProvider)}</b>] Trying to get PVC {typeof(T).Name} but a null panel type was provided!");
        return null;
    }

    /// <summary>The panel type's controller; registers a default <see cref="PanelViewController"/> if it has none.</summary>
    public IPanelViewController GetOrCreate(PanelType type)
    {
        if (Get(type) is { } known)
            return known;
        var plain = new PanelViewController(type);
        Add(plain);
        return plain;
    }

    public PanelType? GetPanelTypeForPVC(IPanelViewController controller) => controllers.FirstOrDefault(entry => entry.Value == controller).Key;

    public void Clear() => controllers.Clear();

    protected override void OnEnable() => Clear();
}
