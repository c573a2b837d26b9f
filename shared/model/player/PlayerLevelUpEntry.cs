using Newtonsoft.Json;

namespace OskelShared.Package.Model.Player;

public class PlayerLevelUpEntry
{
    /// <summary>Follows from the entry's place.</summary>
    [NotAuthored, JsonIgnore] public int PlayerLevel;

    /// <summary>The experience that it takes to reach the next level.</summary>
    public int RequiredPlayerExp;

    [GameContext] public List<BaseReward> RewardsForLevelingUp = [];

    [JsonIgnore] public List<Bank> SoundBanks = [];

    [JsonIgnore]
    public string PlayerLevelTitleText => PlayerLevel < 2 ? "Level 1 (Default Level For New Players)" : $"Level {PlayerLevel}";
}
