namespace Trailvex.Server;

/// <summary>A match or a party, as sockets see it.</summary>
internal interface IRoom
{
    /// <summary>Records are read in it, since some look up content meanwhile.</summary>
    SharedServices Scope { get; }

    /// <exception cref="AuthorizationException">The player isn't let in.</exception>
    Task Enter(Caller caller, RealtimeSocket socket);

    void Take(RealtimeSocket socket, BaseServerCommand command, string commandId);

    /// <summary>The connection has ended.</summary>
    void Lose(RealtimeSocket socket);
}
