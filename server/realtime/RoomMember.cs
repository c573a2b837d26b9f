namespace Trailvex.Server;

/// <summary>A member of a room, connected or not.</summary>
internal abstract class RoomMember(string titlePlayerId)
{
    public string Id { get; } = titlePlayerId;
    public Caller? Caller { get; private set; }
    public RealtimeSocket? Socket { get; private set; }

    /// <summary>Stays true during the grace period for reconnecting.</summary>
    public bool IsPresent { get; private set; }

    public bool HasEntered => Caller is not null;

    /// <summary>When the connection was lost.</summary>
    public TimeSpan LostAt { get; private set; }

    public void Enter(Caller caller, RealtimeSocket socket)
    {
        Socket?.Close();
        (Caller, Socket, IsPresent) = (caller, socket, true);
    }

    public void Lose(TimeSpan now) => (Socket, LostAt) = (null, now);

    public void Leave() => IsPresent = false;

    public void Send(BaseJsonObject record)
    {
        if (Socket is not null)
            Send(RealtimeSocket.Encode(record));
    }

    public void Send(byte[] record) => Socket?.Send(record);
}
