/*
 * Compares the player's level with the number of entries in the enabled level-up config, which it
 * looks up once and keeps.
 */
namespace OskelShared.Package.Rules;

/// <summary>Whether the player is one level above the level table.</summary>
public sealed class PlayerLevelIsMaxedOutCondition : Condition,
    ITestedIn<ICharacterContext>, ITestedIn<ISkillEffectContext>, ITestedIn<SkillContext>, ITestedInPlayersLife
{
    private PlayerLevelUpConfig? levelUpConfig;

    protected internal override bool Test<C>(C context, int decisionId)
    {
        levelUpConfig ??= SharedGameDataControllerProvider.Instance.GetAllOfType<PlayerLevelUpConfig>().Find(config => config.Enabled);
        // With 10 entries, level 10 fails and level 11 passes. A missing config or player gives
        // false.
        return levelUpConfig is { } levels && ContextOwners.PlayerOf(context)?.PlayerLevel > levels.LevelingEntries.Count;
    }
}
