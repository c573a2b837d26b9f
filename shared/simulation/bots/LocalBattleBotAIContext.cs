/*
 * Passes a battle bot's progress to the reporter as increments of distance, and remembers the last
 * pace it sent.
 */
namespace OskelShared.Package.Simulation;

/// <summary>A battle bot of a locally simulated run.</summary>
public class LocalBattleBotAIContext(BotPersonality personality, IBotRunReporter reporter) : BaseBattleBotAIContext<RunBotSession>(personality)
{
    private const float ReportedDistance = 0.001f;

    public RunPace LastPace { get; private set; } = RunPace.Normal;

    protected override void SendPlayerRunUpdateMessage(RunBotSession botSession, PlayerRunUpdate runMessage)
    {
        // A new pace goes out however short the distance; with an unchanged pace the distance must
        // reach one metre.
        if (runMessage.Pace == LastPace && runMessage.Distance < ReportedDistance)
            return;
        LastPace = runMessage.Pace;
        reporter.UpdatePlayerPace(LastPace, botSession.TitleEntityId, runMessage.Distance, overwriteTotalDistance: false);
    }
}
