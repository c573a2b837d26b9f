/*
 * Draws the card from the area in its Context, using the widgets that Layout has stored.
 * UpdateDisplayFromContext is the entry point, run by the Context setter. It first settles the
 * lock and the choice between duration and pace, which also work without an area, and then fills
 * title, rewards, difficulty, portraits and recommended gear. The two icon lists are pooled, so
 * they are emptied before they are filled again.
 */
using Trailvex.Client.Player;
using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

// Fills the card from its mission area.
public partial class MissionAreaListItem
{
    /// <summary>An area's intensity goes up by this much for each difficulty icon.</summary>
    private const int IntensityPerIcon = 2;

    internal Label titleText = null!;
    internal Label durationText = null!;
    internal Image featuredObjectivePortrait1 = null!;
    internal Image featuredObjectivePortrait2 = null!;
    internal Image featuredObjectivePortrait3 = null!;
    internal Shape headerBgImage = null!;
    internal Shape recommendedGearBgImage = null!;
    internal Shape borderImage = null!;
    internal SceneObject durationContainer = null!;
    internal SceneObject baselineContainer = null!;
    /// <summary>
    /// Ordered from left to right; ShowDifficulty derives each icon's threshold from its index.
    /// </summary>
    internal SceneObject[] difficultyIcons = [];
    internal ListHandler featuredRewardListHandler = null!;
    internal ListHandler recommendedGearListHandler = null!;
    internal FigmaSwatch easyColor = null!;
    internal FigmaSwatch normalColor = null!;
    internal FigmaSwatch hardColor = null!;
    internal FigmaSwatch whiteColor = null!;
    internal FigmaSwatch lightGrayColor = null!;
    internal FigmaSwatch grayColor = null!;

    /// <summary>
    /// Intensities up to 2 are easy, 3 and 4 are normal, and from 5 on they are hard. The steps
    /// match the number of icons that ShowDifficulty lights.
    /// </summary>
    public Color GetDifficultyColor(int intensity) => intensity switch
    {
        <= IntensityPerIcon => easyColor,
        <= 2 * IntensityPerIcon => normalColor,
        _ => hardColor,
    };

    public void UpdateFeaturedRewardsDisplay(MissionArea missionArea)
    {
        featuredRewardListHandler.DespawnAll();
        // The argument of a null-conditional call is not evaluated for a null receiver, so a null
        // reference adds no icon.
        foreach (var reward in missionArea.FeaturedRewardReferences)
            reward?.LoadAndAssignSprite(AddIcon(featuredRewardListHandler));
        featuredRewardListHandler.SceneObject.SetActive(missionArea.FeaturedRewardReferences.Count > 0);
    }

    private static Image AddIcon(ListHandler list) => ((GenericIconListItem)list.CreateOrUpdateFromPool()).icon;

    private void UpdateDisplayFromContext()
    {
        // Without an area the required level counts as 1. The setter also refreshes the overlays
        // and the unlock text, so this has to run after Context holds the new area.
        Locked = PlayerController.Instance.LocalPlayerLevel < (Area?.RequiredPlayerLevel ?? 1);
        var type = (Area as FTUEMissionArea)?.FTUEType;
        isTapFtue = type == FTUEMissionType.TapThroughTutorial;
        var isAboutPace = type is FTUEMissionType.PaceCalibration or FTUEMissionType.PaceTesting;
        // Pace missions show "Your pace" in the place where other cards show their minutes.
        baselineContainer.SetActive(isAboutPace);
        durationContainer.SetActive(!isAboutPace);
        if (Area is not { } area)
            return;

        titleText.Text = area.Title;
        UpdateFeaturedRewardsDisplay(area);
        // The upper end is twice the lower one: 20 minutes reads "20-40 Mins".
        if (area.Minutes is { } minutes)
            durationText.Text = $"{minutes}-{2 * minutes} Mins";
        if (area.Intensity is { } intensity)
            ShowDifficulty(intensity);
        ShowFeaturedObjectives(area);
        ShowRecommendedGear(area);
    }

    private void ShowDifficulty(int intensity)
    {
        borderImage.Color = headerBgImage.Color = GetDifficultyColor(intensity);
        // The thresholds are 0, 2 and 4: intensity 3 lights two icons, 5 lights all three and 0
        // lights none.
        foreach (var (index, icon) in difficultyIcons.Index())
            icon.SetActive(intensity > index * IntensityPerIcon);
    }

    private void ShowFeaturedObjectives(MissionArea area)
    {
        Image[] portraits = [featuredObjectivePortrait1, featuredObjectivePortrait2, featuredObjectivePortrait3];
        // Zip ends with the shorter sequence, so references beyond the third are ignored.
        foreach (var (reference, portrait) in area.FeaturedObjectiveReferences.Zip(portraits))
        {
            if (reference is { HasId: true })
                reference.LoadAndAssignSprite(portrait);
        }
    }

    /// <summary>Gear that the player doesn't own is a grey silhouette.</summary>
    private void ShowRecommendedGear(MissionArea area)
    {
        recommendedGearListHandler.SceneObject.SetActive(area.RecommendedGear.Count > 0);
        if (area.RecommendedGear.Count == 0)
            return;

        recommendedGearListHandler.DespawnAll();
        var ownsAny = false;
        foreach (var gear in area.RecommendedGear)
        {
            var isLocked = PlayerController.Instance.IsGearLockedForPlayer(gear);
            // Taken from the pool before the sprite is looked up, so gear without a picture
            // reference still gets an icon.
            var icon = AddIcon(recommendedGearListHandler);
            (isLocked ? gear.SolidSpriteReference : gear.ImageReference)?.LoadAndAssignSprite(icon);
            icon.Color = isLocked ? grayColor : whiteColor;
            ownsAny |= !isLocked;
        }

        // One owned piece is enough for the white background; the light grey one means that all
        // the recommended gear is locked.
        recommendedGearBgImage.Color = ownsAny ? whiteColor : lightGrayColor;
    }
}
