/*
 * Picks bots for a match's free places, describes them to clients and builds their battle
 * characters. The personality's ID identifies a bot throughout, so Choose leaves out personalities
 * that the match already has.
 */
namespace Trailvex.Server;

/// <summary>A bot that fills a free place.</summary>
internal sealed record MatchBot(BotPersonality Personality, int GearLevel)
{
    private Gear Gear => Personality.GearWithLevel.Gear!;

    /// <summary>More bots for a team. Roles that it lacks come first.</summary>
    public static List<MatchBot> Choose(int count, IEnumerable<PlayerDetail> people, IReadOnlyList<MatchBot> bots, int gearLevel, ServiceContent content)
    {
        var taken = people.Select(player => player.RoleId).Concat(bots.Select(bot => bot.Gear.Role?.Id)).ToHashSet();
        var free = content.All<BotPersonality>().Where(personality => !personality.LocalSimOnly && !bots.Any(bot => bot.Personality == personality)).ToList();
        var chosen = new List<MatchBot>();
        // Ends early when the personalities run out, so fewer than count may come back.
        while (chosen.Count < count && free.Count > 0)
        {
            // With roles A and B taken, a bot of role C is drawn first; once no new role is left,
            // roles repeat.
            var wanted = free.FindAll(bot => !taken.Contains(bot.GearWithLevel.Gear!.Role?.Id));
            var personality = (wanted.Count > 0 ? wanted : free).RandomElement();
            free.Remove(personality);
            taken.Add(personality.GearWithLevel.Gear!.Role?.Id);
            chosen.Add(new(personality, gearLevel));
        }
        return chosen;
    }

    public PlayerDetail Describe() => new(Personality.Id, Personality.BotName, null, Gear.Role?.Id, Gear.Id, GearLevel, 0, null);

    public RunBotSession CreateCharacter(IBotRunReporter reporter)
    {
        // MatchBattle finds the bot's character by this ID when it reports pace or is stopped.
        var bot = new RunBotSession(new LocalBattleBotAIContext(Personality, reporter)) { TitleEntityId = Personality.Id };
        bot.Equipment = [Gear.CreateNewContext(bot, GearLevel)];
        return bot;
    }
}
