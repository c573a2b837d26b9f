namespace Trailvex.Server;

/// <summary>Makes accounts, and finds them by what opens them.</summary>
internal static class AccountStore
{
    /// <summary>A device's id is all that a guest logs in with, so it must be hard to guess.</summary>
    private const int ShortestDeviceId = 32;

    public static string HashDevice(string kind, string? deviceId) => deviceId?.Length >= ShortestDeviceId
        ? Secrets.Hash($"{kind}:{deviceId}")
        : throw new Refusal(PlayFabErrorCode.InvalidParams, "Invalid device id.");

    public static string? FindByDevice(Sql sql, string device) =>
        sql.First("SELECT player FROM devices WHERE device = $1", row => row.GetString(0), device);

    /// <summary>A new player with the gear and the money that everybody starts with, at the start of a first map.</summary>
    public static string Create(ServerWorld world, Sql sql)
    {
        var id = Secrets.NewPlayerId();
        sql.Execute("INSERT INTO accounts (player, account, created, last_login) VALUES ($1, $2, $3, $3)", id, Secrets.NewPlayerId(), world.Now);

        var player = new ServerPlayer(world, sql, id);
        player.Ledger.Source = "NewPlayer";
        new TurnFrames(world.Time).Finish(async () =>
        {
            foreach (var gear in world.Content.All<Gear>().Where(gear => gear.IsDefault))
            {
                var instance = (await player.Inventory.GrantItem(gear, null, 1))[0];
                if (gear.IsInitialGearForNewPlayers)
                    (player.Account.GearInstanceId, player.Account.RoleId) = (instance.InstanceId, gear.Role?.Id);
            }
            foreach (var currency in world.Content.All<VirtualCurrency>())
                await player.Inventory.GrantCurrency(currency, (int)currency.InitialDeposit);
            await player.Map.Travel();
            return true;
        });
        player.Save(sql);
        return id;
    }

    /// <summary>Leads a device to a player.</summary>
    /// <param name="byForce">Also when it leads to another one.</param>
    public static void LinkDevice(Sql sql, string kind, string device, string titlePlayerId, bool byForce)
    {
        if (!byForce && FindByDevice(sql, device) is { } owner && owner != titlePlayerId)
            throw new Refusal(PlayFabErrorCode.LinkedDeviceAlreadyClaimed, "The device is linked to another account.");
        sql.Execute("INSERT OR REPLACE INTO devices (device, kind, player) VALUES ($1, $2, $3)", device, kind, titlePlayerId);
    }

    /// <summary>Only one's own devices; without an id all of them.</summary>
    public static void UnlinkDevice(Sql sql, string kind, string? deviceId, string titlePlayerId)
    {
        if (string.IsNullOrEmpty(deviceId))
            sql.Execute("DELETE FROM devices WHERE player = $1 AND kind = $2", titlePlayerId, kind);
        else
            sql.Execute("DELETE FROM devices WHERE player = $1 AND device = $2", titlePlayerId, HashDevice(kind, deviceId));
    }
}
