namespace OskelShared.Package.Core;

/// <summary>Holds the client's map controller; none where no client plays.</summary>
public static class ClientPathroverMapsControllerProvider
{
    private static readonly ScopedHolder<IClientPathroverMapsController?> Holder = new(null);

    public static IClientPathroverMapsController? Instance
    {
        get => Holder.Value;
        set => Holder.Value = value;
    }
}
