namespace Trailvex.Client;

public class OnSetBaselineObjectiveStarted() : SetBaselineObjectiveNode(ObjectiveMoment.Announced);
