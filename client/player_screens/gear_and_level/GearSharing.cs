using System.Globalization;

namespace Trailvex.Client;

/// <summary>Shows gear to the player's friends.</summary>
internal static class GearSharing
{
    private const string Tags = "#Trailvex #KeepTheValleyMoving @trailvex";

    public static void ShareGear(int level, string name) =>
        Share("Look at my Gear in Trailvex!", string.Create(CultureInfo.InvariantCulture, $"I've got Level {level} {name} Gear in Trailvex!"));

    public static void ShareUpgrade(int level) =>
        Share("I upgraded my Gear in Trailvex!", string.Create(CultureInfo.InvariantCulture, $"I just upgraded to Level {level} Gear in Trailvex!"));

    public static void ShareRecipe(string name) => Share("Look at my Gear Recipe in Trailvex!", $"I've got a Recipe for a {name} Gear in Trailvex!");

    public static void ShareCraft(string name) =>
        Share(RewardsController.Instance.ShareTitleString, $"I just crafted {name}, a new Gear to use in Trailvex!");

    private static void Share(string subject, string text) =>
        DeviceSharing.ShareScreenshot(subject, $"{text} {Tags}", null, RewardsController.Instance.ShareURL);
}
