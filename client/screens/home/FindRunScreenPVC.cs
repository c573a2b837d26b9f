namespace Trailvex.Client;

/// <summary>The home screen: where the player is between runs.</summary>
public partial class FindRunScreenPVC : KelvadiPVCBehaviour<FindRunScreenPV>
{
    /// <summary>The screen has come up, with everything that it shows first.</summary>
    public bool ReadyForAction { get; private set; }

    /// <summary>The daily popup has been shown since the start.</summary>
    public bool HasSeenLogin => hasSeenLogin;

    private bool hasSeenLogin = false;

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        View!.ShowPlayer(AuthenticationManagementController.Instance.DisplayName);
    }

    /// <summary>Leads to the next run: a new player to the first one, anybody else to the list of missions.</summary>
    public FrameTask OnFindMission() => throw new NotImplementedException();

    /// <summary>Lets the player set the baseline pace anew. False when he changes his mind.</summary>
    public FrameTask<bool> OpenChooseBaselineCalibrationModal() => throw new NotImplementedException();

    public FrameTask ShowUserRegistrationFlowIfNecessaryAsync() => throw new NotImplementedException();
    public FrameTask ShowUserRegistrationFlowAsync() => throw new NotImplementedException();
    public void ToggleBypassEventLevelRequirement() => throw new NotImplementedException();
}
