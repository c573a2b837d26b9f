/*
 * Tests a stored float; a stored int is not converted and fails the cast in DataNodes.Get.
 */
namespace Trailvex.Client.Datastore;

public class FloatCondition : NumberCondition<float>;
