using Trailvex.Client.Player;
using Trailvex.Client.UI;

namespace Trailvex.Client.Datastore;

/// <summary>Typed accessors for some paths of the global data store.</summary>
public static class DataStoreValues
{
    /// <summary>The experience that the player was last shown. Falls back to the current experience.</summary>
    public static int CachedLocalPlayerExp
    {
        get => DataStore.Get<int?>(DataPaths.CachedLocalPlayerExp) ?? PlayerController.Instance.LocalPlayerExp;
        set => DataStore.Set(DataPaths.CachedLocalPlayerExp, value);
    }

    public static bool ReadyForItemUse
    {
        get => DataStore.Get<bool>(DataPaths.ReadyForItemUse);
        set => DataStore.Set(DataPaths.ReadyForItemUse, value);
    }

    /// <summary>True while the map ignores taps.</summary>
    public static bool BlockMapInputs
    {
        get => DataStore.Get<bool>(DataPaths.blockInputs);
        set => DataStore.Set(DataPaths.blockInputs, value);
    }

    public static string CurrentPanel
    {
        get => DataStore.GetOrDefault(DataPaths.CurrentPanel, "");
        set => DataStore.Set(DataPaths.CurrentPanel, value);
    }

    public static string LastPanel
    {
        get => DataStore.GetOrDefault(DataPaths.LastPanel, "");
        set => DataStore.Set(DataPaths.LastPanel, value);
    }

    public static string CurrentStack
    {
        get => NameOf(DataStore.Get(DataPaths.CurrentStack));
        set => DataStore.Set(DataPaths.CurrentStack, value);
    }

    public static string LastStack
    {
        get => NameOf(DataStore.Get(DataPaths.LastStack));
        set => DataStore.Set(DataPaths.LastStack, value);
    }

    public static void TryClearCachedLocalPlayerExp() => DataStore.Remove(DataPaths.CachedLocalPlayerExp);

    /// <summary>The stacks store themselves, not their names.</summary>
    private static string NameOf(object? stack) => stack is PanelStackSystem system ? system.Name : stack as string ?? "";
}
