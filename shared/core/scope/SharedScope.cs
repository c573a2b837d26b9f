namespace OskelShared.Package.Core;

/// <summary>
/// Lets several simulations run in one process: while a scope is open, the model's static holders read and write
/// the values of that scope, in this asynchronous flow and those started from it.
/// </summary>
public static class SharedScope
{
    private static readonly AsyncLocal<SharedServices?> slot = new();

    /// <summary>The services of the open scope; null in the game client.</summary>
    public static SharedServices? Current => slot.Value;

    /// <summary>Opens a scope until the result is disposed. The same services may be entered again and again.</summary>
    public static Exit Enter(SharedServices services)
    {
        ArgumentNullException.ThrowIfNull(services);
        var outer = slot.Value;
        slot.Value = services;
        return new Exit(outer);
    }

    public readonly struct Exit : IDisposable
    {
        private readonly SharedServices? outer;

        internal Exit(SharedServices? outer) => this.outer = outer;

        public void Dispose() => slot.Value = outer;
    }
}
