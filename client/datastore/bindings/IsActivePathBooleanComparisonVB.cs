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
using Trailvex.Client.Utility;

namespace Trailvex.Client.Datastore;

/// <summary>Shows its object while a flag has the wanted value; a missing flag is false.</summary>
public class IsActivePathBooleanComparisonVB : DataStoreViewBinding
{
    public string Path = "";
    public ComparisonValue Value;

    public enum ComparisonValue
    {
        IsFalse = 0,
        IsTrue = 1,
    }

    protected override void Start() =>
        Follow<bool?>(Path, flag => SceneObject.SetActive(Value == (flag == true ? ComparisonValue.IsTrue : ComparisonValue.IsFalse)), init: true);
}
