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
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>A ring that is filled by a share from 0 to 1.</summary>
public class CircleProgressMeter : Component
{
    internal Image? progressFillBar;

    private float progressValue;

    public Action<float>? OnProgressValueUpdated;

    public float ProgressValue
    {
        get => progressValue;
        set
        {
            if (progressValue == value)
                return;
            progressValue = value;
            NotifyProgressValueUpdated();
        }
    }

    public void NotifyProgressValueUpdated() => OnProgressValueUpdated?.Invoke(progressValue);

    protected override void Awake() => OnProgressValueUpdated += Show;
    protected override void OnEnable() => Show(progressValue);

    protected override void OnDestroy()
    {
        OnProgressValueUpdated -= Show;
        progressFillBar = null;
    }

    private void Show(float value)
    {
        if (progressFillBar.Exists())
            progressFillBar.FillAmount = value;
    }
}
