/*
 * Gives a scripted bot a new run pace and speed, both evaluated against the bot itself. The
 * general Fire narrows the character to AdvancedRunBotSession and calls the specific overload,
 * which converts and applies the values. Both must be set and of the expected kind, as they are
 * cast directly.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>Steers a scripted bot. Other characters ignore it.</summary>
public class SetPaceAndSpeedOfBot : ITrigger<ICharacterContext>, ITrigger<AdvancedRunBotSession>
{
    private const double KilometersPerHourOfOneMinutePerMile = 60 * 1.61;
    private const double FastestPace = 0.00001;

    [JsonIgnore, RunPaceValue] public IValue? PaceValue;

    /// <summary>In minutes per mile.</summary>
    [JsonIgnore, NumericValue] public IValue? SpeedValue;

    [JsonIgnore] public IValue<ICharacterContext>? Pace => (IValue<ICharacterContext>?)PaceValue;
    [JsonIgnore] public IValue<ICharacterContext>? Speed => (IValue<ICharacterContext>?)SpeedValue;

    public void Fire(ICharacterContext characterCtx)
    {
        if (characterCtx is AdvancedRunBotSession bot)
            Fire(bot);
    }

    public void Fire(AdvancedRunBotSession bot)
    {
        using var trace = Tracelog.Current.StartNewContext(nameof(SetPaceAndSpeedOfBot));
        var pace = ((RunPaceValue)Pace!.ProvideValue(bot)!).Value;
        var minutesPerMile = ((INumericValue)Speed!.ProvideValue(bot)!).AsDouble();
        // Minutes per mile are inverse to speed: 10 gives 96.6 / 10 = 9.66 km/h. Zero, negative
        // and tiny inputs give 0, which also avoids dividing by zero.
        var speed = minutesPerMile > FastestPace ? KilometersPerHourOfOneMinutePerMile / minutesPerMile : 0;
        Tracelog.Current.Log("This bot changing pace to {RunPace} and speed to {Speed}km/h", pace, speed);
        bot.SetRunPaceAndSpeed(pace, speed);
    }
}
