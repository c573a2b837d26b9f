/*
 * Finds the player linked to a device id, or creates and links one, then leaves the session and
 * the result to Login.Finish. Known devices skip the new-account limit and the creating write.
 */
using System.Net;

namespace Trailvex.Server;

/// <summary>Logs in with a device id, and creates a player for an unknown device.</summary>
internal static class DeviceLogin
{
    public const string Android = "android";
    public const string Ios = "ios";

    public static async Task<LoginResult> Run(Visitor visitor, string kind, string? deviceId, bool createAccount, GetPlayerCombinedInfoRequestParams? info)
    {
        var world = visitor.World;
        var device = AccountStore.HashDevice(kind, deviceId);
        var player = world.Database.Read(sql => AccountStore.FindByDevice(sql, device));
        var isNew = player is null;
        if (isNew)
        {
            if (!createAccount)
                throw new Refusal(PlayFabErrorCode.AccountNotFound, "User not found.");
            // Taken only for an unknown device that may create an account, so other logins don't
            // use up the source's allowance. Loopback callers are exempt.
            if (!IPAddress.IsLoopback(visitor.Source) && !world.NewAccounts.TryTake(visitor.Source, out var wait))
                throw new Refusal(PlayFabErrorCode.ServiceUnavailable, "Too many new accounts.") { RetryAfter = wait };
            player = world.Database.Write(sql =>
            {
                // Two logins with the same new id can both miss in the read above. Writes run one
                // at a time, so the later one finds the earlier one's player here and creates no
                // second account.
                if (AccountStore.FindByDevice(sql, device) is { } meanwhile)
                    return meanwhile;
                var created = AccountStore.Create(world, sql);
                AccountStore.LinkDevice(sql, kind, device, created, byForce: false, world.Now);
                return created;
            });
        }
        var login = await Login.Finish(world, player!, isNew, info);
        // The caller asks whether their own device is linked, and nobody else knows its id.
        if (login.InfoResultPayload?.AccountInfo is { } account)
        {
            // The raw id comes from the request, as the database holds only its hash.
            account.AndroidDeviceInfo = kind == Android ? new() { AndroidDeviceId = deviceId } : null;
            account.IosDeviceInfo = kind == Ios ? new() { IosDeviceId = deviceId } : null;
        }
        return login;
    }
}
