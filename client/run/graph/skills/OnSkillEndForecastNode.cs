namespace Trailvex.Client.Run;

/// <summary>Triggers the graph when an enemy shows what it will do next.</summary>
public class OnSkillEndForecastNode() : SkillNode(SendSkillEffectAppliedDetailMessage.MessageType.OnSkillEndForecast)
{
    /// <summary>Whole seconds until the present skill ends.</summary>
    [Output, NotAuthored] public int TimeToSkillEnd;
    [Output, NotAuthored] public SoundSwitch? ForecastedSkill;

    protected override string formattedLogDetails =>
        $"| Time Remaining: {TimeLeft(currentDetail!)} | Next Skill: {currentDetail!.NextSkill?.Name ?? "Not Defined"}";

    protected override object? ValueOf(string port, SkillEffectAppliedDetail detail) => port switch
    {
        nameof(TimeToSkillEnd) => TimeLeft(detail),
        nameof(ForecastedSkill) => detail.NextSkill?.ForecastedNameSwitch,
        _ => base.ValueOf(port, detail),
    };

    private static int TimeLeft(SkillEffectAppliedDetail detail) => detail.IsStarted ? (int)(detail.MaxActiveTime - detail.TotalTimeElapsed).TotalSeconds : 0;
}
