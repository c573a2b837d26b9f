using Trailvex.Client.Screens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

public static class ChangeNameHelper
{
    /// <summary>Lets the player choose a new name; true when there is one.</summary>
    public static async FrameTask<bool> OpenChangeNameModal(PanelTypeAssetReference ChangeNamePanel)
    {
        var (pushed, completed) = await PVCHelper.Instance.MainPVCActionThenPushModal<ChangeNamePVC, ChangeNamePV, bool>(
            ChangeNamePanel,
            modal => modal.Setup());
        return pushed && completed;
    }
}
