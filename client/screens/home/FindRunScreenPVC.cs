namespace Trailvex.Client;

/// <summary>The home screen: where the player is between runs.</summary>
public class FindRunScreenPVC : KelvadiPVCBehaviour<FindRunScreenPV>
{
    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        View!.ShowPlayer(AuthenticationManagementController.Instance.DisplayName);
    }
}
