using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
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

namespace Trailvex.Client.Host;

/// <summary>Logs the device in.</summary>
public class BootstrapperService : GameService<BootstrapperService>
{
    public async FrameTask<LoginResult> LoginWithAndroidDeviceID() => GetLoginOrThrow(await KelvadiPlayFabAPI.LoginWithAndroidDeviceIDAsync(new()
    {
        AndroidDeviceId = Device.Phone.Id,
        AndroidDevice = Device.Phone.Model,
        OS = Device.Phone.Os,
        CreateAccount = true,
    }));

    public async FrameTask<LoginResult> LoginWithIOSDeviceID() => GetLoginOrThrow(await KelvadiPlayFabAPI.LoginWithIOSDeviceIDAsync(new()
    {
        DeviceId = Device.Phone.Id,
        DeviceModel = Device.Phone.Model,
        OS = Device.Phone.Os,
        CreateAccount = true,
    }));

    private LoginResult GetLoginOrThrow(PlayFabResult<LoginResult> answer) => ResultOrThrow("LoginWithCustomIDAsync", answer);
}
