using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Shows a pace that the data store keeps in seconds for each unit of distance.</summary>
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
