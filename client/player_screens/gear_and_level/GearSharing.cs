/*
 * Words the share messages for owned gear, an upgrade, a recipe and a craft. All go through Share,
 * which adds the common tags and link.
 */
using Trailvex.Client.Missions;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Opens the share sheet with a screenshot and a text about gear.</summary>
internal static class GearSharing
{
    public static void ShareGear(int level, string name) =>
        Share("Look at my Gear in Trailvex!", $"I've got Level {level} {name} Gear in Trailvex!");

    public static void ShareUpgrade(int level) =>
        Share("I upgraded my Gear in Trailvex!", $"I just upgraded to Level {level} Gear in Trailvex!");

    public static void ShareRecipe(string name) => Share("Look at my Gear Recipe in Trailvex!", $"I've got a Recipe for a {name} Gear in Trailvex!");

    public static void ShareCraft(string name) =>
        Share(RewardsController.Instance.ShareTitleString, $"I just crafted {name}, a new Gear to use in Trailvex!");

    /// <summary>
    /// Adds the space before the tags itself, so the texts passed in end without one.
    /// RewardsController.Instance must exist, as its ShareURL is read on each call.
    /// </summary>
    private static void Share(string subject, string text) =>
        DeviceSharing.ShareScreenshot(subject, $"{text} {DeviceSharing.Tags}", null, RewardsController.Instance.ShareURL);
}
