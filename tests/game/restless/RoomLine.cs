using Trailvex.Client.Host;

namespace Trailvex.Game.Tests;

/// <summary>The line of the sockets to matches and parties. It can die silently, as when a phone has moved to another antenna.</summary>
internal sealed class RoomLine(Uri service, TestLine calls) : IDisposable
{
    private readonly BadLine line = new(service);

    /// <summary>A match that a party has found names the service's own address.</summary>
    private bool Carries(DownstreamController channel) => channel.CurrentServerDetails?.Ports.Exists(port => port.Number == line.Address.Port) == true;

    /// <summary>Leads the socket that an answer offers over this line.</summary>
    public void Redirect(ExecuteFunctionResult? answer) => answer?.FunctionResult =
        answer.FunctionResult?.ToString()?.Replace($"\"Number\":{service.Port},", $"\"Number\":{line.Address.Port},", StringComparison.Ordinal);

    /// <summary>
    /// The open sockets stay open, and pass nothing from now on. New ones work. False without a working socket: the clock stands until one has connected.
    /// </summary>
    public bool Die()
    {
        if (DownstreamController.Instance.Health != ServerConnectionHealth.Healthy || !Carries(DownstreamController.Instance))
            return false;
        line.Silence();
        calls.DeadConnection = DownstreamService.Instance.ConnectionId;
        return true;
    }

    public void Dispose() => line.Dispose();
}
