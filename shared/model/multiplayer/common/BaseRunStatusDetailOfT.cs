using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>The status of a run and its players.</summary>
public abstract class BaseRunStatusDetail<Tplayer> : BaseRunStatusDetail where Tplayer : BaseRunStatusDetailPlayer
{
    [AllowNull]
    public List<Tplayer> Players { get => field ??= []; set; }

    /// <summary>A new list, the longest distance first.</summary>
    [JsonIgnore] public List<Tplayer> PlayersSorted => [.. Players.OrderByDescending(player => player.Distance)];

    /// <summary>The player's rank, from 1; -1 for a player who isn't in the run.</summary>
    public int GetPlayersPlacement(string? playersTitleId)
    {
        var index = string.IsNullOrEmpty(playersTitleId) ? -1 : PlayersSorted.FindIndex(player => player.TitleId == playersTitleId);
        return index < 0 ? -1 : index + 1;
    }

    /// <summary>The player at that rank, clamped to the list; null when there are no players.</summary>
    public Tplayer? GetPlayerFromPlacement(int placement) =>
        Players.Count == 0 ? null : PlayersSorted[Math.Clamp(placement, 1, Players.Count) - 1];
}
