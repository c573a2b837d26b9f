/*
 * Supplies a bot's identity and gear from a personality asset, and creates the runner that plays
 * it. The asset has to be loaded with LoadCachedAssetReferencesAsync before the id, name, gear or
 * character is asked for. CreateNewContext also stores the level that GearLevel shows afterwards.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>A bot with a personality.</summary>
public class RemoteBotPlayer : LocalSimConfig.Player
{
    public BaseBotPersonalityConfigurationAssetReference PersonalityRef = null!;

    private int gearLevel = 1;

    public BaseBotPersonalityConfiguration? Personality => PersonalityRef.Cached;
    public override string TitleID => Personality!.Id;
    public override string DisplayName => Personality!.BotName;
    public override Gear? Gear => Personality!.GearWithLevel.Gear;

    /// <summary>Set when the bot enters a battle. For display only: the battle uses level 1.</summary>
    public override int GearLevel => gearLevel;

    public override IPlayerContext CreateNewContext(bool isLocal, IGameContext gameCtx)
    {
        var personality = Personality!;
        // The personality's type selects the runner; whatever isn't an AdvancedBotPersonality must
        // be a BotPersonality, or the cast throws. Both kinds receive the LocalSimController,
        // which takes reports of pace and distance.
        BotRunner bot = personality is AdvancedBotPersonality scripted
            ? new LocalAdvancedRunBotSession(scripted, LocalSimController.Instance)
            : new RunBotSession(new LocalBattleBotAIContext((BotPersonality)personality, LocalSimController.Instance));
        // Must equal TitleID, because LocalBattleRun.FindPlayer looks bots up by this id when
        // their pace is reported.
        bot.TitleEntityId = TitleID;
        // Levels below 1 are raised and a level that isn't numeric counts as 1: 4 stays 4, while 0
        // and -2 become 1.
        gearLevel = personality.GearWithLevel.Level.ProvideIn(gameCtx) is INumericValue level ? Math.Max(1, level.AsInt()) : 1;
        bot.Equipment = [Gear!.CreateNewContext(bot, 1)];
        return bot;
    }

    public override async FrameTask LoadCachedAssetReferencesAsync() => await PersonalityRef.LoadCached();
    public override FrameTask ReleaseCachedAssetReferencesAsync() => PersonalityRef.ReleaseCached();
}
