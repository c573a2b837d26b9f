using Trailvex.Client.Datastore;

namespace Trailvex.Client.UI;

/// <summary>Formats a pace, stored in seconds per unit of distance, as minutes and seconds.</summary>
public class SecondsPerDistanceUnitRichTextLabelVB : RichTextLabelVB
{
    public static string FormatMinutesAndSecondsPerDistanceUnit(int totalSecondsPerDistanceUnit) =>
        $"{totalSecondsPerDistanceUnit / 60:D2}'{totalSecondsPerDistanceUnit % 60:D2}";

    protected override void OnValueUpdatedHandler(object? value) => base.OnValueUpdatedHandler(value switch
    {
        float seconds => FormatMinutesAndSecondsPerDistanceUnit((int)MathF.Round(seconds)),
        int seconds => FormatMinutesAndSecondsPerDistanceUnit(seconds),
        _ => value,
    });
}
