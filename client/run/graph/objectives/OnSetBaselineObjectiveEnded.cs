/*
 * Triggers when the baseline measurement is completed or failed.
 */
namespace Trailvex.Client.Run;

public class OnSetBaselineObjectiveEnded() : SetBaselineObjectiveNode(ObjectiveMoment.Over);
