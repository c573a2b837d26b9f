/*
 * Triggers while the baseline measurement is announced, before it runs.
 */
namespace Trailvex.Client.Run;

public class OnSetBaselineObjectiveStarted() : SetBaselineObjectiveNode(ObjectiveMoment.Announced);
