using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>A bot's identity and behaviour. In local runs the content's id serves as the bot's player id.</summary>
[CharacterContext]
public abstract class BaseBotPersonalityConfiguration : GameData
{
    /// <summary>Never sent into a match of the service.</summary>
    public bool LocalSimOnly;
    public string BotName = "";
    [JsonIgnore, NumericValue] public IValue? BotPlayerLevel = new AverageHumanPlayerLevel();
    public GearWithLevel GearWithLevel = new();

    [JsonIgnore] public IValue<ICharacterContext>? PlayerLevel => (IValue<ICharacterContext>?)BotPlayerLevel;
}
