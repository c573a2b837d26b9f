using System.Reflection;
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

/// <summary>The source revision that this build was made from.</summary>
public class GitHash : Asset
{
    /// <summary>Empty when the build knew no revision.</summary>
    [NotAuthored] public string Hash = "";

    /// <summary>As people write it.</summary>
    public string? ShortenHash => string.IsNullOrEmpty(Hash) ? null : Hash[..8];

    public void Setup(string hash) => Hash = hash;

    /// <summary>The build leaves the revision in the version of the assembly, behind a plus sign.</summary>
    protected override void OnEnable()
    {
        var version = typeof(GitHash).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion;
        Setup(version?.Split('+') is [_, var revision] ? revision : "");
    }
}
