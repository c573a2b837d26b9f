using System.Numerics;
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

/// <summary>Compares the stored number, on the left, with an authored one; a missing number is 0.</summary>
public abstract class NumberCondition<T> : DataStoreCondition where T : struct, INumber<T>
{
    public ComparisonType comparisonType;
    public T comparisonValue;

    public enum ComparisonType
    {
        EqualTo = 0,
        NotEqualTo = 1,
        GreaterThan = 2,
        GreaterThanOrEqualTo = 3,
        LessThan = 4,
        LessThanOrEqualTo = 5,
    }

    public override bool Evaluate() => NumberComparison.Compare(DataStore.Get<T>(path), (int)comparisonType, comparisonValue)
        ?? throw new ArgumentOutOfRangeException(nameof(comparisonType), comparisonType, null);
}
