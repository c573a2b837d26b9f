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

public class StringVariable : Variable<string?>
{
    public bool IsNullOrEmpty() => string.IsNullOrEmpty(Current);
    public bool EqualToo(string? value) => Current == value;
    public bool EqualToo(StringVariable other) => EqualToo(other.Current);
    public bool NotEqualToo(string? value) => !EqualToo(value);
}
