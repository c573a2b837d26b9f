/*
 * Registers the three quest screens on the main stack: panel references are built from the
 * constants, and each attribute ties its constant to a controller and a view.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

[Panels]
public static class QuestPanels
{
    [Panel<QuestCollectionPVC, QuestCollectionPV>(StackName.Main)]
    public const string Quests = "panels/Quests";

    [Panel<QuestLinePVC, QuestLinePV>(StackName.Main)]
    public const string QuestLine = "panels/QuestLine";

    [Panel<QuestRewardPVC, QuestRewardPV>(StackName.Main)]
    public const string QuestReward = "panels/QuestReward";
}
