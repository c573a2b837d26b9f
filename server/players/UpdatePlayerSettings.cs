/*
 * Stores the pace settings that a player sends in the account behind the call, and answers with
 * the account's resulting settings. A field that the request leaves null keeps its stored value.
 */
namespace Trailvex.Server;

internal sealed class UpdatePlayerSettings()
    : PlayerFunction<UpdatePlayerProfileSettingsRequest, PlayerProfileSettingsDetail>(PlayerFunctions.UpdatePlayerSettings)
{
    private const float FastestKmh = 45;

    public override FrameTask<PlayerProfileSettingsDetail> Run(Call call, UpdatePlayerProfileSettingsRequest request)
    {
        // A null pace compares as false and passes, and so does exactly 45. The check precedes the
        // first assignment, so a refused request changes nothing.
        if (request.BaselinePaceKmh > FastestKmh || request.FastPaceKmh > FastestKmh || request.SlowPaceKmh > FastestKmh)
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Nobody runs that fast.");

        var account = call.Player.Account;
        account.BaselinePace = request.BaselinePaceKmh ?? account.BaselinePace;
        account.FastPace = request.FastPaceKmh ?? account.FastPace;
        account.SlowPace = request.SlowPaceKmh ?? account.SlowPace;
        account.RunsSinceCalibration = request.NumRunsSincePaceCalibration ?? account.RunsSinceCalibration;
        return FrameTask<PlayerProfileSettingsDetail>.FromResult(account.Settings);
    }
}
