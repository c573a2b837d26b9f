/*
 * Adds a phone's step samples to the caller's total for today, raises the player's step event and
 * answers the new total. StepSamples.Count tells new steps from counted ones by the stored
 * last_time, so a resent batch adds nothing.
 */
namespace Trailvex.Server;

internal sealed class RegisterStepCountSamples()
    : PlayerFunction<RegisterStepSamplesRequest, RegisterStepSamplesResponse>(StepFunctions.RegisterStepCountSamples)
{
    public override async FrameTask<RegisterStepSamplesResponse> Run(Call call, RegisterStepSamplesRequest request)
    {
        var player = call.Player.TitlePlayerId;
        call.World.Sessions.CheckOwn(request.SessionTicket, player);

        var today = call.Now.DayNumber;
        // Each day has its own row; without one the total starts at 0 and no sample of today
        // counts as old.
        var (total, countedUntil) = call.World.Database.Read(sql => sql.First(
            "SELECT total, last_time FROM steps WHERE player = $1 AND day = $2", row => (row.GetInt64(0), row.Time(1)), player, today));
        var (steps, until) = StepSamples.Count(request.Samples, countedUntil, call.Now);
        total += steps;
        // The time can move on while no steps are added, and the next batch must start from it.
        if (until > countedUntil)
            call.Sql.Execute("INSERT OR REPLACE INTO steps (player, day, total, last_time) VALUES ($1, $2, $3, $4)", player, today, total, until);
        if (steps > 0)
        {
            EventParameters.NumberOfAddedSteps = new IntValue(steps);
            await call.Player.OnPlayerStepsCounted();
        }
        return new RegisterStepSamplesResponse { TotalStepCount = (ulong)total, GameEventsResponse = await EventView.All(call.Player) };
    }
}
