namespace OskelShared.Package.Core;

/// <summary>Holds the client's map controller; null on the server.</summary>
public static class ClientPathroverMapsControllerProvider
{
    private static readonly ScopedHolder<IClientPathroverMapsController?> holder = new(null);

    public static IClientPathroverMapsController? Instance
    {
        get => holder.Value;
        set => holder.Value = value;
    }
}
