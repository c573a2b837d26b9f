using Trailvex.Client.Host;

namespace Trailvex.Client.Services;

/// <summary>The developer tools' service. None of them needs a backend call.</summary>
public class AdminService : GameService<AdminService>;
