/*
 * Carries bot personalities as one list, which may be null.
 */
namespace OskelShared.Package.Simulation;

public class BotPersonalityList : BaseJsonObject
{
    public List<BaseBotPersonalityConfiguration>? Personalities { get; set; }
}
