/*
 * Tests a stored int; a stored float or long fails the cast in DataNodes.Get.
 */
namespace Trailvex.Client.Datastore;

public class IntCondition : NumberCondition<int>;
