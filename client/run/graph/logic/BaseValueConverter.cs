using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>What a <see cref="ValueConverterNode"/> takes and gives.</summary>
public abstract class BaseValueConverter : Asset
{
    public abstract IEnumerable<DynamicPort> CreateDynamicPorts();
    public abstract object? GetValue(JobNode node, NodePort port);

    public record DynamicPort(Type Type, string Name, bool IsInputPort);
}
