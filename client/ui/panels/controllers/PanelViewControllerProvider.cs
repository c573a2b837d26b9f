namespace Trailvex.Client.UI;

/// <summary>Knows the controllers of one stack, one for each panel type.</summary>
public class PanelViewControllerProvider : Asset, IPanelViewControllerProvider
{
    private readonly Dictionary<PanelType, IPanelViewController> controllers = [];

    /// <summary>Takes the place of a plain controller that <see cref="GetOrCreate"/> has made; two real ones for a type are an error.</summary>
    public void Add(IPanelViewController controller)
    {
        var type = controller.PanelType ?? throw new ArgumentException("The controller has no panel type.", nameof(controller));
        if (Get(type) is PanelViewController && controller is not PanelViewController)
            controllers.Remove(type);
        if (Get(type) != controller)
            controllers.Add(type, controller);
    }

    /// <summary>Removes whatever controller the panel type has.</summary>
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

    /// <summary>A type without a controller gets a plain one and keeps it.</summary>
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
