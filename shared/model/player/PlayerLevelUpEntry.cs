using Newtonsoft.Json;

namespace OskelShared.Package.Model.Player;

public class PlayerLevelUpEntry
{
    /// <summary>Derived from the entry's position in the list.</summary>
    [NotAuthored, JsonIgnore] public int PlayerLevel;

    /// <summary>The experience that it takes to reach the next level.</summary>
    public int RequiredPlayerExp;

    [GameContext] public List<BaseReward> RewardsForLevelingUp = [];

    [JsonIgnore] public List<Bank> SoundBanks = [];

    [JsonIgnore]
    public string PlayerLevelTitleText => PlayerLevel < 2 ? "Level 1 (Default Level For New Players)" : $"Level {PlayerLevel}";
}
