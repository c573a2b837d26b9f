using Trailvex.Client.Host;

namespace Trailvex.Client.Services;

/// <summary>Reminders that appear while the game is closed.</summary>
public partial class LocalNotificationController : GameController<LocalNotificationController>;
