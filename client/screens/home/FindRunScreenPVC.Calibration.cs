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
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

// The baseline pace can be set anew from here.
public partial class FindRunScreenPVC
{
    /// <inheritdoc cref="PaceConfigurationPopupController.CalibrateAsync"/>
    public FrameTask<bool> OpenChooseBaselineCalibrationModal() => PaceConfigurationPopupController.Instance.CalibrateAsync();

    /// <inheritdoc cref="PaceConfigurationPopupController.CalibrateByHandAsync"/>
    public FrameTask OpenManualCalibrationModal() => PaceConfigurationPopupController.Instance.CalibrateByHandAsync();
}
