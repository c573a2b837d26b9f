namespace Trailvex.Server;

/// <summary>A place in the game where a watched ad earns a reward, five times a day.</summary>
/// <param name="Description">Of a run bonus only the amount: the summary puts the currency's icon after it.</param>
internal sealed record AdPlacement(string Name, string Description, int Coins = 0, string? Item = null)
{
    public const int ViewsPerDay = 5;

    private const string CoinsCode = "CN";

    public static readonly IReadOnlyList<AdPlacement> All =
    [
        new("RunBonusShort", "40", Coins: 40),
        new("RunBonusMiddle", "60", Coins: 60),
        new("RunBonusLong", "90", Coins: 90),
        new("NewTasks", "New tasks", Coins: 1),
        new("MissingPulse", "A pulse", Item: "Pulse"),
        new("BarricadeBonus", "The same again", Item: "SalvageKey"),
    ];

    /// <exception cref="Refusal">There is no such placement.</exception>
    public static AdPlacement Find(string? id) =>
        All.FirstOrDefault(placement => placement.Name == id) ?? throw new Refusal(PlayFabErrorCode.InvalidParams, "There is no such ad placement.");

    public static VirtualCurrency CoinsIn(ServerWorld world) => world.Content.All<VirtualCurrency>().First(currency => currency.CurrencyCode == CoinsCode);
}
