using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The panel in which the player chooses the tier and the gear of the daily steps goal.</summary>
public class DailyStepsGoalPanelPVC : KelvadiPVCBehaviour<DailyStepsGoalPanelPV>;
