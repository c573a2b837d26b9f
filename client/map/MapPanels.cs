/*
 * Registers the map's panels, each constant holding a panel's path and its attribute naming the
 * two types behind it and the stack it goes on. Code that opens a panel refers to the constant, as
 * OpensPulseInfo does with PulseInfo.
 */
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>The panels of the map. All are transparent: an opaque one would cancel the modal beneath it and hide the home screen.</summary>
[Panels]
public static class MapPanels
{
    [Panel<AttackBarricadeModalPVC, AttackBarricadeModalPV>(StackName.Main)]
    public const string AttackBarricade = "panels/AttackBarricade";

    [Panel<AttackStrongholdModalPVC, AttackStrongholdModalPV>(StackName.Main)]
    public const string AttackStronghold = "panels/AttackStronghold";

    [Panel<ObstacleRewardsPanelPVC, ObstacleRewardsPanelPV>(StackName.Main)]
    public const string ObstacleRewards = "panels/ObstacleRewards";

    /// <summary>
    /// Shares both types with ClearedMapSummary, so only the path tells the two panels apart. A
    /// change to either type reaches both summaries.
    /// </summary>
    [Panel<MapSummaryPVC, MapSummaryPV>(StackName.Main)]
    public const string ExpiredMapSummary = "panels/ExpiredMapSummary";

    [Panel<MapSummaryPVC, MapSummaryPV>(StackName.Main)]
    public const string ClearedMapSummary = "panels/ClearedMapSummary";

    [Panel<TreasureChestRewardPVC, TreasureChestRewardPV>(StackName.Main)]
    public const string TreasureChest = "panels/TreasureChest";

    [Panel<TreasureTooFarPVC, TreasureTooFarPV>(StackName.Main)]
    public const string TreasureTooFar = "panels/TreasureTooFar";

    [Panel<PlatformStoryModalPVC, PlatformStoryModalPV>(StackName.Main)]
    public const string PlatformStory = "panels/PlatformStory";

    [Panel<MapLoreP0ModalPVC, MapLoreP0ModalPV>(StackName.Main)]
    public const string MapLore = "panels/MapLore";

    [Panel<PulseInfoModalPVC, PulseInfoModalPV>(StackName.Main)]
    public const string PulseInfo = "panels/PulseInfo";

    /// <summary>
    /// This path and the next one contain "Map", which the constants' names lack, so a path can't
    /// be derived from its constant. Both tutorials use the same pair of types.
    /// </summary>
    [Panel<MapTutorialPVC, TapTutorialPanel>(StackName.Main)]
    public const string BasicTutorial = "panels/MapBasicTutorial";

    [Panel<MapTutorialPVC, TapTutorialPanel>(StackName.Main)]
    public const string PulsesTutorial = "panels/MapPulsesTutorial";
}
