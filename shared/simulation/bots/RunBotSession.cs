/*
 * Lets an AI context move the bot. Each update runs the character's own trigger, objectives and
 * gear first, so the AI then decides on the state they leave behind.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>A bot that an AI moves.</summary>
public class RunBotSession(IBotAIContext aiContext) : BotRunner
{
    [JsonIgnore] public IBotAIContext AIContext { get; } = aiContext;
    public override RunPace CurrentRunPace { get; set; }

    protected override BaseBotPersonalityConfiguration? PersonalityConfiguration => AIContext.Personality;

    public override void Update(TimeSpan elapsedTime)
    {
        using var trace = Tracelog.Current.StartNewContext(nameof(RunBotSession), [new("PlayerTitleEntityId", TitleEntityId)]);
        base.Update(elapsedTime);
        AIContext.Update(elapsedTime, this);
    }
}
