namespace Trailvex.Server;

/// <summary>Creates accounts, and finds them by their credentials.</summary>
internal static class AccountStore
{
    /// <summary>A device's id is all that a guest logs in with, so it must be hard to guess.</summary>
    private const int ShortestDeviceId = 32;

    /// <summary>The limit per player, for linked devices and for push tokens.</summary>
    public const int MostDevices = 10;

    public static string HashDevice(string kind, string? deviceId) => deviceId?.Length >= ShortestDeviceId
        ? Secrets.Hash($"{kind}:{deviceId}")
        : throw new Refusal(PlayFabErrorCode.InvalidParams, "Invalid device id.");

    public static string? FindByDevice(Sql sql, string device) =>
        sql.First("SELECT player FROM devices WHERE device = $1", row => row.GetString(0), device);

    /// <summary>Creates a player with the starting gear and currency, at the start of a first map.</summary>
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

    /// <summary>Links a device to a player. At the limit the oldest link is dropped, since a refusal would lock a new phone out.</summary>
    /// <param name="byForce">Also relinks a device that belongs to another player.</param>
    public static void LinkDevice(Sql sql, string kind, string device, string titlePlayerId, bool byForce, DateTimeOffset now)
    {
        if (!byForce && FindByDevice(sql, device) is { } owner && owner != titlePlayerId)
            throw new Refusal(PlayFabErrorCode.LinkedDeviceAlreadyClaimed, "The device is linked to another account.");
        sql.Execute("INSERT OR REPLACE INTO devices (device, kind, player, linked) VALUES ($1, $2, $3, $4)", device, kind, titlePlayerId, now);
        sql.Execute(
            "DELETE FROM devices WHERE device IN (SELECT device FROM devices WHERE player = $1 ORDER BY device = $2 DESC, linked DESC LIMIT -1 OFFSET $3)",
            titlePlayerId, device, MostDevices);
    }

    /// <summary>Removes the player's device links and push tokens.</summary>
    public static void ForgetDevices(Sql sql, string titlePlayerId)
    {
        sql.Execute("DELETE FROM devices WHERE player = $1", titlePlayerId);
        sql.Execute("DELETE FROM push_devices WHERE player = $1", titlePlayerId);
    }

    /// <summary>Unlinks one of the player's own devices; all of them for a null id.</summary>
    public static void UnlinkDevice(Sql sql, string kind, string? deviceId, string titlePlayerId)
    {
        if (string.IsNullOrEmpty(deviceId))
            sql.Execute("DELETE FROM devices WHERE player = $1 AND kind = $2", titlePlayerId, kind);
        else
            sql.Execute("DELETE FROM devices WHERE player = $1 AND device = $2", titlePlayerId, HashDevice(kind, deviceId));
    }
}
