/*
 * Gives theme colours ids that hold from one theme to the next, so a preset can find its colour
 * again after a theme change. FigmaThemeRules compares an id with those of its swatches, and
 * FigmaColorPreset falls back to its start swatch when the theme has no match. The numbers are
 * explicit, so moving a member within the list doesn't change its value.
 */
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

/// <summary>The colours that designs name.</summary>
public enum EFigmaSwatches
{
    /// <summary>
    /// Also the default of FigmaSwatch.id, so a swatch whose id was not set matches a lookup for
    /// none.
    /// </summary>
    none = 0,
    HighlightedTermRed = 1,
    DarkBlue = 2,
    White = 3,
    PrimaryYellow = 4,
    SuccessGreen = 5,
    CriticalRed = 6,
    AttackSkillPrimary = 7,
    HealSkillPrimary = 8,
    DefenseSkillPrimary = 9,
    HideSkillPrimary = 10,
    /// <summary>
    /// The id doesn't decide how a swatch is painted; FigmaSwatch.Type does.
    /// </summary>
    cardGradient = 11,
    readyGradient = 12,
    UpgradeRed = 13,
    SecondaryBlue = 14,
    ConfirmGreen = 15,
    InactiveGray = 16,
    HideSkillSecondary = 17,
    DefenseSkillSecondary = 18,
    HealSkillSecondary = 19,
    AttackSkillSecondary = 20,
    BadgeYellow = 21,
    PrimaryYellowHighlight = 22,
    DefenseBlueHighlight = 23,
    ConfirmGreenHighlight = 24,
    SecondaryBlueHighlight = 25,
    UpgradeRedHighlight = 26,
    InactiveGrayHighlight = 27,
    PurpleBlue = 28,
    PalePurple = 29,
    Black = 30,
    DakBlueScrim = 31,
    PurpleGray = 32,
    BlueOutline = 33,
    DarkPurpleBlue = 34,
    MediumPurpleBlue = 35,
    BrightRed = 36,
    Purple = 37,
    PaleBlue = 38,
    YellowOrange = 39,
    InactiveLightGray = 40,
    InactiveLightGrayHighlight = 41,
    BrightRedHighlight = 42,
    Blue = 43,
    LightBlue = 44,
    HalftoneBlue = 45,
    PurpleHighlight = 46,
    InactiveDarkGray = 47,
}
