/*
 * Lets a serializer create notifications without knowing their class.
 */
namespace Trailvex.Engine;

public interface IGameNotificationsPlatform
{
    IGameNotification CreateNotification();
}
