namespace Trailvex.Server;

/// <summary>A match or a party, as sockets see it.</summary>
internal interface IRoom
{
    /// <summary>The scope in which messages are deserialised, since some look up content.</summary>
    SharedServices Scope { get; }

    /// <summary>The clock by which the room times a player's readings. Every answer tells its time.</summary>
    FrameClock Clock { get; }

    /// <exception cref="AuthorizationException">The player isn't let in.</exception>
    Task Enter(Caller caller, RealtimeSocket socket);

    void Take(RealtimeSocket socket, BaseServerCommand command, string commandId);

    /// <summary>Called when the connection has ended.</summary>
    void Lose(RealtimeSocket socket);
}
