namespace Trailvex.Client;

public class OnSetBaselineObjectiveEnded() : SetBaselineObjectiveNode(ObjectiveMoment.Over);
