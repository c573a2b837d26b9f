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

/// <summary>Takes the reports of a long task and passes them on.</summary>
public class DecimalProgress : IProgress<float>, IProgress<double>
{
    /// <summary>Raised at every report, also of the same progress.</summary>
    public DistinctSubscriberActionEvent<DecimalProgress> OnProgressChanged;

    public ProgressValue Current
    {
        get;
        set
        {
            field = value;
            OnProgressChanged.Invoke(this);
        }
    }

    public virtual void Report(float value) => Current = ProgressValue.FromDecimal(value);
    public virtual void Report(double value) => Current = ProgressValue.FromDecimal(value);
    public void Report(ProgressValue value) => Current = value;
}
