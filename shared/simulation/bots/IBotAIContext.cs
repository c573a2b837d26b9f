namespace OskelShared.Package.Simulation;

/// <summary>Decides how a bot moves.</summary>
public interface IBotAIContext
{
    BaseBotPersonalityConfiguration? Personality { get; }
    void Update(TimeSpan elapsedTime, RunBotSession botSession);
}
