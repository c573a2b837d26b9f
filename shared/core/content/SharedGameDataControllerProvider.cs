using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Core;

/// <summary>Holds the content registry. Ask it at each lookup and keep no copy: a restart replaces it.</summary>
public static class SharedGameDataControllerProvider
{
    private static readonly ScopedHolder<IGameDataController?> holder = new(null);

    [AllowNull]
    public static IGameDataController Instance
    {
        get => holder.Value!;
        set => holder.Value = value;
    }
}
